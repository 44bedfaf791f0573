/*
 * Fills one of two banner layouts for a winner and slides it across the screen. initView stores
 * the message and chooses the layout by type, and onLoad starts the slide only if a message is
 * there, so initView has to run before the node loads.
 */
import { LANES } from '@game/client/handle/Game/notify/news/lanes';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { conv2RichText } from '@game/client/util/pure/richText';
import type { GodFightWinnerLoginResp } from '@game/common/proto';
import { escapeMarkup, Label, RichText } from '@game/engine';
import { slideAcross } from './slideAcross';

const ONLINE = 1;
/**
 * Indexed by camp: 1 gives 'ad' and 2 gives 'zs'.
 */
const CAMP_KEYS = ['', 'ad', 'zs'];
const [INK, NAME_INK] = ['#a83f0b', '#d91229'];

/** The banner for an officer of the camp that won last week. Its maker fills it before it joins the tree. */
export class GodWarWinnerTips extends ResourceKeepComponent {
  private _data?: GodFightWinnerLoginResp;

  initView(winner: GodFightWinnerLoginResp): void {
    this._data = winner;
    // Type 1 takes the online text; any other type takes the room layout.
    if (winner.type === ONLINE) this.initOnLine(winner);
    else this.initEnterRoom(winner);
  }

  override onLoad(): void {
    if (this._data) this.runAct();
  }

  initOnLine({ camp, jobName, name }: GodFightWinnerLoginResp): void {
    showOnly(this.node.get('icon'), CAMP_KEYS[camp]);
    this.node.get('tips', RichText).string =
      conv2RichText('上期神战优胜方——', INK) +
      conv2RichText(`【${escapeMarkup(jobName)}】${escapeMarkup(name)}`, NAME_INK) +
      conv2RichText('上线了！！！', INK);
  }

  initEnterRoom({ camp, name }: GodFightWinnerLoginResp): void {
    showOnly(this.node.get('type'), CAMP_KEYS[camp]);
    // A Label shows its string as it is, so the name isn't escaped here as it is for RichText.
    this.node.get('name', Label).string = name;
  }

  runAct(): void {
    slideAcross(this.node, LANES.officers);
  }
}

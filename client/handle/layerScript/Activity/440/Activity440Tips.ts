/*
 * Shows the outcome of a series for two seconds and then closes itself. The awards are handed to
 * showAward on destruction, so they come after the view has gone, whatever closed it.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, Label, Node } from '@game/engine';
import { Activity440Config } from './Activity440Data';

const SHOWN_SECONDS = 2;

/** A passing word on a series of throws, after which its awards are handed out. */
export class Activity440Tips extends Component {
  titles = bind(Node);
  tips = bind(Label);
  awards = bind(Node);

  override onLoad(): void {
    const view = PopDataLayer.of(this, Activity440Config.SubView.TIPS);
    // Scheduled before the data check, so a view without data closes too.
    this.scheduleOnce(() => view.close(), SHOWN_SECONDS);
    if (!view.data) return;
    const { pass, winCount, awards } = view.data;
    showOnly(this.titles, pass ? 'success' : 'failed');
    // Two hits read as 2 hits and a miss on throw 3.
    this.tips.string = pass ? '恭喜获得' : `命中${winCount}次,第${winCount + 1}次未能命中`;
    GameUtil.setAwardIconComponent(this.awards.children, awards);
    this.whenDestroyed(() => GameUtil.showAward(awards));
  }
}

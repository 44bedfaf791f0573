/*
 * Lets the player turn cards whose values the server sends, and rolls a counter to the new score.
 * A click stores the chosen card and asks for a draw; the answer puts a face in its place, and the
 * next click counts only after the face's animation. A zero card sets the counter to zero and
 * closes the view. userScore has to be set before onLoad, which shows it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type OpenCardResp } from '@game/common/proto';
import { Animation, bind, bindAll, Label, Node, Prefab } from '@game/engine';
import { views } from '../views';

const GAIN_SECONDS = 0.5;
const FAREWELL_SECONDS = 1.5;
const inShownUnits = PropmultManager.convertNumberByMultRate;

/** The card game's last stage: the player turns one card at a time, and the counter follows the server's score. */
export class FishPokerFenSanScript extends WebsocketComponent {
  pre_zero = bind(Prefab);
  pre_add = bind(Prefab);
  pre_sub = bind(Prefab);
  pre_num = bind(Prefab);
  node_num = bind(Node);
  btn_close = bind(Node);
  spr_card_list = bindAll(Node);
  /** The units first. */
  lb_num_list = bindAll(Label);
  p_scoreAnim = bind(Animation);
  p_scoreLb = bind(Label);
  /** In the server's units, as the cards are. */
  userScore = 0;
  btnUnLock = false;

  private turned = 0;
  private chosen: Node | null = null;

  override async onLoad(): Promise<void> {
    this.listen(CmdCode.CARD_FISH_USER_DRAW, buildProto.OpenCardResp, this.reveal);
    this.showDigits(this.userScore);
    PlatformAPI.instance.fixUIOnStart(views.POKERFISHANI.name, this);
    await this.node.component(Animation).perform();
    // The first card can be the bomb already.
    this.btnUnLock = this.btn_close.active = true;
  }

  onBtnDraw(_event: unknown, index: string): void {
    // The chosen card doubles as a lock, so a second click before the reveal has ended sends no
    // second draw.
    if (!this.btnUnLock || this.chosen) return;
    this.chosen = this.spr_card_list[Number(index)];
    this.turned++;
    this.sendGameMsg(CmdCode.CARD_FISH_USER_DRAW);
  }

  onBtnClose(): void {
    if (this.btnUnLock) this.sendGameMsg(CmdCode.CARD_FISH_QUIT);
  }

  private async reveal({ card, userScore }: OpenCardResp): Promise<void> {
    const value = Number.parseFloat(card);
    // An answer that is no number, or that finds no card waiting, changes nothing.
    if (Number.isNaN(value) || !this.chosen?.isValid) return;
    const face = (value === 0 ? this.pre_zero : value < 0 ? this.pre_sub : this.pre_add).instantiate();
    this.chosen.parent?.addChild(face);
    // The reference stays set after the card is destroyed and keeps further draws locked while the
    // face plays.
    this.chosen.destroy();
    if (value !== 0) {
      face.get('BitmapFontLabel_1', Label).string = String(this.turned);
      face.get('BitmapFontLabel_2', Label).string = String(inShownUnits(value));
    }
    await face.component(Animation).perform();
    void this.moveCounter(value === 0 ? 0 : userScore);
    // After a zero the chosen card is never cleared, so no other can be turned in the 1.5 seconds
    // before closing.
    if (value === 0) this.scheduleOnce(() => closeViews(views.POKERFISHANI), FAREWELL_SECONDS);
    else this.chosen = null;
  }

  private async moveCounter(score: number): Promise<void> {
    // From 100 to 250 the gain is 150 and is announced; a loss or no change goes straight to the
    // roll.
    const gain = Math.floor(score - this.userScore);
    // It is stored before the first wait, so that the next card's gain is measured from this
    // score.
    this.userScore = score;
    if (gain > 0) {
      this.p_scoreLb.string = `+${inShownUnits(gain)}`;
      this.p_scoreAnim.play();
      await this.wait(GAIN_SECONDS);
    }
    const roll = this.node_num.addChild(this.pre_num.instantiate());
    await roll.component(Animation).perform();
    // A later card may have overtaken this roll.
    this.showDigits(this.userScore);
    roll.destroy();
  }

  private showDigits(score: number): void {
    const most = 10 ** this.lb_num_list.length - 1;
    // The digits are reversed to match the labels, units first. With five labels, 1234 fills 4, 3,
    // 2, 1 and then 0, and anything above 99999 shows as 99999.
    const digits = [...String(Math.min(inShownUnits(score), most))].toReversed();
    this.lb_num_list.forEach((label, place) => (label.string = digits[place] ?? '0'));
  }
}

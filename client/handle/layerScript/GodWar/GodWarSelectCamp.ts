/*
 * Asks the server for the player's camp, records the answer and plays it out with two lights
 * before closing. The answer goes into the shared user and room data and out as a ChangeCamp event
 * before the animation begins, so the lights only show a result that already holds. Each step
 * counts up _boxShowTimes until the last one hands over to settleOn.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { act, bind, type ClickEvent, events, Label, log, Node } from '@game/engine';
import { arrangeGodWarPage, GodWarCampEnum, GodWarDataConfig } from './GodWarData';

const STEP_SECONDS = 0.25;
const BLINK = act.blink(1, 4);

/** The server draws a camp for the player, while the light jumps from side to side. */
export class GodWarSelectCamp extends WebsocketComponent {
  /** The lights around the two sides. */
  adBox = bind(Node);
  zsBox = bind(Node);
  adDesc = bind(Label);
  zsDesc = bind(Label);

  private _boxShowTimes = 0;
  private readonly _maxTimes = 10;

  initCampDesc(odin: string, zeus: string): void {
    this.adDesc.string = odin;
    this.zsDesc.string = zeus;
  }

  async clickJoinCampCb({ target }: ClickEvent): Promise<void> {
    const drawn = await this.askLoginData(CmdCode.GOD_FIGHT_RANDOM_CAMP, buildProto.GodFightRandomCampResp);
    if (!drawn) return;
    // The button goes only after a successful draw, so a refused one can be tried again.
    target.active = false;
    const { camp } = drawn;
    GameUtil.userInfo.Camp = camp;
    if (GameUtil.globalDataInfo.godWarRoomInfoResp) GameUtil.globalDataInfo.godWarRoomInfoResp.camp = camp;
    events.emit(GodWarDataConfig.event.ChangeCamp, camp);
    log.info('CAMP:', camp);
    this.playSelectAct(camp);
  }

  playSelectAct(camp: number): void {
    this._boxShowTimes = 0;
    this.step(camp);
    this.schedule(() => this.step(camp), STEP_SECONDS);
  }

  clickClose(): void {
    this.node.destroy();
    arrangeGodWarPage();
  }

  private step(camp: number): void {
    this._boxShowTimes++;
    // Odd steps light zsBox and even ones adBox. Steps 1 to 10 alternate, and the eleventh, about
    // 2.5 seconds after the first, settles.
    if (this._boxShowTimes <= this._maxTimes) this.light(this._boxShowTimes % 2 === 0);
    else void this.settleOn(camp);
  }

  private async settleOn(camp: number): Promise<void> {
    // Stops the repeating step first, or it would call settleOn again while the blink is awaited.
    this.unscheduleAll();
    const box = this.light(camp === GodWarCampEnum.AODING);
    await box.perform(BLINK);
    this.clickClose();
  }

  private light(isOdins: boolean): Node {
    this.adBox.active = isOdins;
    this.zsBox.active = !isOdins;
    return isOdins ? this.adBox : this.zsBox;
  }
}

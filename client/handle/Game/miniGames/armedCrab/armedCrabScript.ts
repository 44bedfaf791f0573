/*
 * Runs the armed crab's play from the server's message of its death to that of its time-out. begin
 * holds the own seat, waits out the death, spins the wheel and then arms the seat with a mark and
 * badges. ARMEDCRAB_NOTIFY_TIME_OVER ends a play: timeOut and stoodUp send it, and timeOver hears
 * it and frees the seat. The steps wait on timers and loads, so they compare the play object
 * itself with the one stored for the chair, and an ended or replaced play stops. The buttons and
 * the holders of the marks arrive by events.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CrabCannon } from '@game/common/data/catchPlays';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type ArmedCrabCatchResp, type ArmedCrabEndResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, events, Node, Prefab } from '@game/engine';
import { layers } from '../../layers';
import type { armedCrabBtnScript } from './armedCrabBtnScript';
import type { armedCrablotteryScript } from './armedCrablotteryScript';

const FOLDER = '/fish/game/specialPlay/armedCrab/';
/**
 * A cannon type without an entry gets no mark.
 */
const MARKS: Partial<Record<number, string>> = {
  [CrabCannon.FREE]: 'turntable_pao/xsmffp/xsmffp',
  [CrabCannon.POWER]: 'turntable_pao/xsnlp/xsnlp',
};
const SKIN_GUIDES = [11001, 11002, 11003];
const DEATH_SECONDS = 2;
const BADGE_DELAY = 0.28;

/** The armed crab's play on both seats: a wheel chooses a cannon, which the seat then fires for a time. */
export class armedCrabScript extends WebsocketComponent {
  p_myLotteryNode = bind(Node);
  p_otherLotteryNode = bind(Node);

  private _leftCannonBtn: Node | null = null;
  private _rightCannonBtn: Node | null = null;
  /** All by chair. A play is `awaited` while the crab dies, then `live`; each step looks whether it still is. */
  private readonly awaited = new Map<number, ArmedCrabCatchResp>();
  private readonly live = new Map<number, ArmedCrabCatchResp>();
  private readonly freeNodes = new Map<number, Node>();
  /**
   * Does nothing until an own play begins, so timeOut can call it without a check.
   */
  private noteOwnEnd = () => {};

  override onLoad(): void {
    this.listen(CmdCode.ARMED_CRAB_DEAD, buildProto.ArmedCrabCatchResp, this.begin);
    this.listen(CmdCode.ARMED_CRAB_TIME_OUT, buildProto.ArmedCrabEndResp, this.timeOut);
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, this.timeOver, this);
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_LEFT_RIGHT_BTN, this.takeButtons, this);
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_FREE_NODE, (node, chairId) => this.freeNodes.set(chairId, node), this);
    events.on(ConstantVals.CALL_CANNON_DESTORY, this.stoodUp, this);
  }

  private async begin(play: ArmedCrabCatchResp): Promise<void> {
    const { chairId, cannonType, userCannon } = play;
    this.awaited.set(chairId, play);
    if (GameUtil.isMyChair(chairId)) {
      this.noteOwnEnd = awaitEnd();
      events.emit(ConstantVals.CALL_SET_CANNON_SKIN_BAN, true);
      events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, chairId, cannonType === CrabCannon.FREE);
      events.emit(ConstantVals.JUMP_MODULEGUIDE, true);
      if (!layers.cannons()) return;
      GameUtil.sendChangeCannonCustomMultiple(userCannon);
      // The own seat goes on only after the next cannon-change message. The listener is added in
      // the same turn as the request, so it is in place before an answer can come.
      await new Promise(resolve => this.once(CmdCode.GAMESERVER_FISHCHANGECANNON, null, resolve));
    }
    await this.wait(DEATH_SECONDS);
    // Fails if the play ended during the wait, or if a second crab on the same chair has put its
    // own play in the map.
    if (this.awaited.get(chairId) !== play) return;
    this.live.set(chairId, play);
    if (GameUtil.isMyChair(chairId)) this.takeCannon();
    else events.emit(ConstantVals.WINRED100_HIDE_AWARDDETAILS, false);
    await this.spinWheel(play);
    if (this.isLive(play) && this._leftCannonBtn && this._rightCannonBtn) await this.arm(play);
  }

  private isLive(play: ArmedCrabCatchResp): boolean {
    // The same chair is not enough: a later play there is another object, and the steps of the
    // earlier one must not act on it.
    return this.isValid && this.live.get(play.chairId) === play;
  }

  private takeCannon(): void {
    closeViews(ViewConstantVals.CANNONSELECT);
    if (SKIN_GUIDES.includes(GameUtil.globalDataInfo.nModuleGuideID)) events.emit(ConstantVals.ONREMOVEGUIDELAYER);
    GameUtil.specialPlayerBanFire(true);
  }

  /** An instance of the prefab, not yet added; nothing when it fails to load or the play has ended meanwhile. */
  private async make(file: string, play: ArmedCrabCatchResp): Promise<Node | undefined> {
    const prefab = await this.load(FOLDER + file, Prefab);
    return this.isLive(play) ? prefab?.instantiate() : undefined;
  }

  private async spinWheel(play: ArmedCrabCatchResp): Promise<void> {
    const { chairId, cannonType: resultCannonType } = play;
    const node = await this.make('wzjx_ani/wzjx_ani', play);
    const wheel = node?.getComponent<armedCrablotteryScript>('armedCrablotteryScript');
    if (!wheel) return;
    const isMine = GameUtil.isMyChair(chairId);
    if (!isMine) wheel.node.scale = 0.6;
    // The wheel gets its result and its callback before addChild brings it into the scene, and
    // begin goes on when it calls callBakc.
    await new Promise<void>(callBakc => {
      Object.assign(wheel, { resultCannonType, chairId, callBakc });
      (isMine ? this.p_myLotteryNode : this.p_otherLotteryNode).addChild(wheel.node);
    });
  }

  private async arm(play: ArmedCrabCatchResp): Promise<void> {
    void this.showMark(play);
    if (!GameUtil.isMyChair(play.chairId)) return;
    await this.wait(BADGE_DELAY);
    // With an eneryMultiple of 50 the left badge reads *1b for a FREE cannon and *50b for the
    // others.
    const multiple = play.cannonType === CrabCannon.FREE ? 1 : play.eneryMultiple;
    void this.showBadge(play, 'btn_left', 'LEFTNODE', this._leftCannonBtn, multiple);
    void this.showBadge(play, 'btn_right', 'RIGHTNode', this._rightCannonBtn, play.eneryMultiple);
  }

  private async showMark(play: ArmedCrabCatchResp): Promise<void> {
    const file = MARKS[play.cannonType];
    const mark = file && (await this.make(file, play));
    if (!mark) return;
    // Looked up after the load, since a new holder may have been handed over meanwhile. A mark
    // that finds no holder has no parent that would destroy it, so it is destroyed by hand.
    const holder = this.freeNodes.get(play.chairId);
    mark.scale = 0.9;
    if (holder?.isValid) holder.addChild(mark);
    else mark.destroy();
  }

  private async showBadge(play: ArmedCrabCatchResp, file: string, name: string, button: Node | null, multiple: number) {
    const node = await this.make(`xsnlp_btn/${file}`, play);
    const badge = node?.getComponent<armedCrabBtnScript>('armedCrabBtnScript');
    // The button may have gone during the load; the badge was never added to the scene, so it is
    // destroyed here.
    if (!badge || !button?.isValid) return node?.destroy();
    Object.assign(badge, { eneryMultiple: String(multiple), leftTime: play.lastTimeMillis });
    badge.node.name = name;
    // Stays locked under the badge until timeOver unlocks it.
    button.component(Button).interactable = false;
    button.addChild(badge.node);
  }

  private timeOut({ chairId, totalGetScore }: ArmedCrabEndResp): void {
    // Sent first, so that the wheel, the badges and the bans are dealt with before the score is
    // announced.
    events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chairId);
    if (!GameUtil.isMyChair(chairId))
      return void events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, totalGetScore, FISHNAMETYPE.ARMEDCRAB, chairId);
    this.noteOwnEnd();
    const total = totalGetScore * PropmultManager.MultRate;
    events.emit(ConstantVals.NOTIFY_SHOW_VERYGOOD, total, true, FISHNAMETYPE.ARMEDCRAB);
  }

  private stoodUp({ chairId }: { chairId: number }): void {
    // The other seat's leaving ends its play like a time-out, but announces no score.
    if (chairId === GameUtil.userInfo.chairIdOther) events.emit(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chairId);
  }

  /** The wheel and the badges hear this too, and remove themselves. */
  private timeOver(chairId: number): void {
    // Clearing both maps stops a play in either stage.
    this.awaited.delete(chairId);
    this.live.delete(chairId);
    this.freeNodes.get(chairId)?.destroyAllChildren();
    // What follows undoes the holds that begin, takeCannon and showBadge put on the own seat
    // alone.
    if (!GameUtil.isMyChair(chairId)) return;
    GameUtil.specialPlayerBanFire(false);
    events.emit(ConstantVals.CALL_SET_CANNON_SKIN_BAN, false);
    events.emit(ConstantVals.JUMP_MODULEGUIDE, false);
    for (const node of [this._leftCannonBtn, this._rightCannonBtn]) {
      const button = node?.getComponent(Button);
      if (button) button.interactable = true;
    }
  }

  /** A seat that has built its cannon anew drops the steps of its play that are still to come. */
  private takeButtons(add: Node | null, reduce: Node | null, chairId: number): void {
    this.live.delete(chairId);
    // The add button is the right one, which carries the time, and the reduce button the left one,
    // which carries the multiple.
    if (GameUtil.isMyChair(chairId)) [this._rightCannonBtn, this._leftCannonBtn] = [add, reduce];
  }
}

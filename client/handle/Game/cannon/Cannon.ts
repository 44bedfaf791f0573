/*
 * Builds a seat's cannon from separate parts and ties title, powerful runs and pace of fire to it.
 * onLoad subscribes to server messages and client events before the base class loads. A new skin
 * reassembles the whole stack through PartsAssembly, while a new multiple only swaps the barrel.
 * The bottom seat asks for its title; the top one takes it from the room's reply or a push.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, type ChengJiuPushTitleResp, type ChengJiuSetTitleResp, CmdCode } from '@game/common/proto';
import { bindOptional, Node } from '@game/engine';
import { playOnBarrel } from './assembly/barrel';
import { PartsAssembly } from './assembly/PartsAssembly';
import { CannonChengHao } from './CannonChengHao';
import { SeatPowerfulRuns } from './seat/SeatPowerfulRuns';
import { SeatBase } from './SeatBase';
import type { CannonChange, FireSpeedNotice, MultipleNotice } from './seatEvents';
import { checkCannonSpecial } from './skinPaths';

/** The seat whose cannon is a stack of parts. It also has a title, powerful runs and the season's speed. */
export class Cannon extends SeatBase {
  /** The default parts show until the cannon has been assembled for the first time. */
  p_defaultCannonBase = bindOptional(Node);
  p_defaultcannonMultipleBg = bindOptional(Node);
  p_defaultcannon = bindOptional(Node);
  p_defaultcannonMultipleNumber = bindOptional(Node);
  p_chenghaoNode = bindOptional(CannonChengHao);
  /** Hidden inside the private boss instance. */
  cannonMultNumBtn = bindOptional(Node);
  cannonNewMultNumBtn = bindOptional(Node);

  private readonly parts: PartsAssembly = new PartsAssembly(this);
  private readonly powerfulRuns: SeatPowerfulRuns = new SeatPowerfulRuns(this);
  private _yueMiaoFireSpeed = 0;

  /** Extra shots, as a share of the usual number. */
  get yueMiaoFireSpeed(): number {
    return this._yueMiaoFireSpeed;
  }

  set yueMiaoFireSpeed(share: number) {
    // Set before the trigger is told, so that an interval worked out by fireInterval during that
    // call has the new share. CannonLayer divides by 100 first: 20 percent comes in as 0.2.
    this._yueMiaoFireSpeed = share;
    // A quick-bullet skill that is running goes on.
    this.trigger.callChangeFireSpeed({});
  }

  override onLoad(): void {
    this.powerfulRuns.listen();
    this.listen(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, this.reciveChengJiuPushTitle);
    if (!this.bIsTop) this.listen(CmdCode.CHENG_JIU_SET_TITLE, buildProto.ChengJiuSetTitleResp, this.changeTitle);
    this.hear(ConstantVals.SHOW_CANNON_SKIN_BUFF, this.showCannonSkinBuff);
    this.hear(ConstantVals.CALL_CANNON_ALLDESTORY, this.callAllRemoveCannon);
    this.hear(ConstantVals.CALL_SET_CANNON_FIRE_BAN_RESET, this.resetCannonFireBanState);
    if (!this.bIsTop) this.hearChairFirst(ConstantVals.CANNON_EXTRA_HIDE_MULT_BTN, this.hideCannonMult);
    this.skinBuff.onNoPopUp = () => this.showCannonSkinBuff();
    super.onLoad();
    // Passing the id again as the historic one makes setTitleId skip its wait for the seats and
    // the entrance.
    const { titleId } = this.enterRoomResp;
    if (this.bIsTop && titleId > 0) void this.p_chenghaoNode?.setTitleId(titleId, false, titleId);
  }

  resetCannonFireBanState(): void {
    this.trigger.resetCannonFireBanState();
  }

  setYueMiaoFireSpeedBuff(isQuickBullet: boolean): void {
    this.trigger.callChangeFireSpeed({ isQuickBullet });
  }

  /**
   * Only a bottom seat without a title asks. The reply is handled in reciveChengJiuPushTitle.
   */
  sendQueryChengJiuChengHao(delaySeconds: number): void {
    if (this.bIsTop || this.p_chenghaoNode?.hasTitle) return;
    this.scheduleOnce(() => this.sendGameMsg(CmdCode.CHENG_JIU_PUSH_TITLE), delaySeconds);
  }

  override getMyPowerfulStatus(chairId: number): boolean {
    return this.powerfulRuns.getMyPowerfulStatus(chairId);
  }

  /**
   * Milliseconds between two shots. The bonuses add up instead of multiplying: at 4 shots a
   * second, a share of 0.5 and a quick bullet give a pace of 2.5, so 1000 / (4 * 2.5) = 100 ms.
   * Only the whole part of ratioTime counts: 1.9 doubles this to 200 ms.
   */
  fireInterval({ isQuickBullet, ratioTime = 0 }: FireSpeedNotice): number {
    const pace = 1 + this._yueMiaoFireSpeed + (isQuickBullet ? 1 : 0);
    return ((1 + Math.trunc(ratioTime)) * 1000) / (ConstantVals.CANNONONESECONDBULLETCOUNT * pace);
  }

  playFireAnimation(barrel: Node): void {
    playOnBarrel(barrel, skeleton => skeleton.setAnimation(0, 'animation'));
  }

  override popsUpBuff(buffId: number): boolean {
    return super.popsUpBuff(buffId) && !checkCannonSpecial(this.nCannonType, 'HSZR', 'TSLJ');
  }

  /** Shows or hides all that changes the multiple. */
  hideCannonMult(isShown = false): void {
    // Looked up at each call, since these buttons belong to the assembled cannon and a kept
    // reference could outlive a rebuild.
    const ofWholeCannon = ['lBtn', 'rBtn'].map(name => this.node.find(`cannonNode/cannon/${name}`));
    for (const button of [this.cannonMultNumBtn, this.cannonNewMultNumBtn, ...ofWholeCannon]) {
      if (button?.isValid) button.active = isShown;
    }
  }

  changeCannon(): Promise<unknown> {
    return this.build(() => this.parts.assemble());
  }

  /**
   * The default parts are set up before the assembly starts. The seat may be destroyed while that
   * runs, hence the validity test before the multiple is announced.
   */
  protected init(): void {
    this.parts.initDefaultCannon();
    void this.changeCannon().then(() => this.isValid && this.announceMultiple());
  }

  protected rebuildForSkin(_change: CannonChange): void {
    void this.changeCannon();
  }

  /**
   * When swapBarrel yields nothing truthy, _isLoadOver stays as it is.
   */
  protected rebuildForMultiple(_notice: MultipleNotice): void {
    void this.build(async () => {
      if (await this.parts.swapBarrel()) this._isLoadOver = true;
    });
  }

  private callAllRemoveCannon(): void {
    this.node.destroy();
  }

  /**
   * The top seat knows its player by nickname, the bottom one by chair. At the top a historic
   * title comes first, whatever the name: with titleId 7 and hisTitleId 4, title 4 is drawn.
   * Without one, a titleId of 0 clears the top seat here; the bottom seat is cleared in
   * changeTitle.
   */
  private reciveChengJiuPushTitle({ chairId, nickname, titleId, hisTitleId }: ChengJiuPushTitleResp): void {
    const { bIsTop, p_chenghaoNode: title } = this;
    const isNamed = bIsTop ? nickname === this.enterRoomResp.gameserver?.szNickName : chairId === this.chairId;
    if (bIsTop && hisTitleId > 0) void title?.setTitleId(titleId, false, hisTitleId);
    else if (isNamed && titleId > 0) void title?.setTitleId(titleId, !bIsTop);
    else if (isNamed && bIsTop) title?.takeOff();
  }

  /** The player has put on another title, or none. The room's server tells both seats of a new one. */
  private changeTitle({ titleId }: ChengJiuSetTitleResp): void {
    if (titleId === 0) this.p_chenghaoNode?.takeOff();
    else this.sendGameMsg(CmdCode.CHENG_JIU_PUSH_TITLE);
  }

  /** The title makes its entrance when the buff has had its turn. */
  private showCannonSkinBuff(): void {
    this.sendQueryChengJiuChengHao(0);
  }
}

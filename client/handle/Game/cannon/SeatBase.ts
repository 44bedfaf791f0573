import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isPayHidden } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { BASIC_CANNON } from '@game/common/data/cannons';
import { log, type Node, type Point, type SpriteFrame } from '@game/engine';
import { CannonUtils, type LevelBounds } from './CannonUtils';
import type { CannonBankRuptcyView } from './relief/CannonBankRuptcyView';
import { SeatAim } from './seat/SeatAim';
import { SeatBankruptcy } from './seat/SeatBankruptcy';
import { SeatEnergy } from './seat/SeatEnergy';
import { SeatMultiple } from './seat/SeatMultiple';
import { SeatPanel } from './seat/SeatPanel';
import { SeatPurse } from './seat/SeatPurse';
import { SeatShot } from './seat/SeatShot';
import { SeatSkinBuff } from './seat/SeatSkinBuff';
import { SeatTrigger } from './seat/SeatTrigger';
import { SeatWing } from './seat/SeatWing';
import type {
  CannonChange,
  FireBan,
  FireSpeedNotice,
  MultipleNotice,
  MultipleStep,
  PanelInfo,
  PanelValues,
} from './seatEvents';
import { SeatState } from './SeatState';
import { LoginManger } from '@game/client/handle/login/LoginManger';

/** The guide to changing cannons, from the step at which the shop is open. It puts one on for the player. */
const SKIN_SHOP_GUIDE = 11002;

/**
 * One player's place at the table: what all makes of seat share. Each duty is a module in `seat/`; a make adds how its
 * cannon is built. The modules come back through the seat's own operations, so a derived seat can override any of them.
 */
export abstract class SeatBase extends SeatState {
  readonly panel: SeatPanel = new SeatPanel(this);
  readonly trigger: SeatTrigger = new SeatTrigger(this);
  readonly aim: SeatAim = new SeatAim(this);
  readonly purse: SeatPurse = new SeatPurse(this);
  readonly shot: SeatShot = new SeatShot(this);
  readonly bankruptcy: SeatBankruptcy = new SeatBankruptcy(this);
  readonly multiple: SeatMultiple = new SeatMultiple(this);
  readonly energy: SeatEnergy = new SeatEnergy(this);
  readonly skinBuff: SeatSkinBuff = new SeatSkinBuff(this);
  readonly wing: SeatWing = new SeatWing(this);

  /** The barrel. Only the assemblies write it. */
  m_pCannon: Node | null = null;

  protected _isLoadOver = true;
  private _nCannonmultiple = 0;
  private readonly _cannonUtils = new CannonUtils();
  /** Settles when the last build that was asked for has ended. */
  private _cannonMultipleLock: Promise<unknown> = Promise.resolve();

  /** The cannon's multiple, in display units. */
  get nCannonmultiple(): number {
    return this._nCannonmultiple;
  }

  set nCannonmultiple(multiple: number) {
    this._nCannonmultiple = multiple;
    this.multiple.show();
    this.checkBankRuptcy();
  }

  /** The cannon stands and can fire. */
  get isLoadOver(): boolean {
    return this._isLoadOver;
  }

  get mpCannon(): Node | null {
    return this.m_pCannon;
  }

  get cannonUtils(): CannonUtils {
    return this._cannonUtils;
  }

  get exp(): LevelBounds {
    return this.panel._exp;
  }

  get wingNode(): Node | null {
    return this.wing._wingNode;
  }

  get cannonBankRuptcyView(): CannonBankRuptcyView | null {
    return this.bankruptcy._cannonBankRuptcyView;
  }

  get lockFishId(): number {
    return this.aim._lockFishId;
  }

  override onLoad(): void {
    const { panel, trigger, aim, purse, shot, bankruptcy, multiple, energy, skinBuff, wing } = this;
    for (const duty of [panel, trigger, aim, purse, shot, bankruptcy, multiple, energy, skinBuff, wing]) duty.listen();
    this.hearChair(ConstantVals.CALL_CANNON_SET_USERINFO, this.callSetUserInfo);
    this.hearChair(ConstantVals.CALL_CANNON_DESTORY, this.callRemoveCannon);
    this.hearChair(ConstantVals.CALL_CANNON_CHANGE_CANNON, this.callChangeCannon);
    this.hearChair(ConstantVals.CANNONCHANGEMULTIPLE, this.changeCannonMultiple);
    this.hearChairFirst(ConstantVals.CANNON_HIDE, this.notifyCannonHide);
    this.setTopOrBottom();
    this.init();
  }

  override update(): void {
    this.trigger.update();
  }

  // ---- What others ask of a seat. The modules tell what each does.

  setUserInfo(values: PanelValues): void {
    this.panel.setUserInfo(values);
  }

  fire(target: Point, radian?: number, bulletId?: number): void {
    this.shot.fire(target, radian, bulletId);
  }

  stopFire(stopsAuto: boolean, isLocking = false): void {
    this.trigger.stopFire(stopsAuto, isLocking);
  }

  setCannonFireBan(ban: FireBan): void {
    this.trigger.setCannonFireBan(ban);
  }

  setCannonRotation(point: Point, radian?: number, isForced?: boolean): void {
    this.aim.setCannonRotation(point, radian, isForced);
  }

  checkScore(): boolean | undefined {
    return this.purse.checkScore();
  }

  checkBankRuptcy(): void {
    this.bankruptcy.checkBankRuptcy();
  }

  showBankRuptcyNode(isShown: boolean): void {
    void this.bankruptcy.showBankRuptcyNode(isShown);
  }

  addOrReduceMultiple(step: MultipleStep): void {
    this.multiple.addOrReduceMultiple(step);
  }

  /** A kind of room may have a command of its own for it. */
  askForMultiple(multiple: number): void {
    GameUtil.sendChangeCannonCustomMultiple(multiple);
  }

  showCannonArrOrRedctEffect(): void {
    void this.multiple.showCannonArrOrRedctEffect();
  }

  addWing(kind: number): void {
    void this.wing.addWing(kind);
  }

  setCannonExtraMult(multiple: number): void {
    this.enterRoomResp.nowCannoon = multiple;
    this.nCannonmultiple = multiple;
  }

  addClick(): void {
    this.addOrReduceMultiple({ addORReduce: true });
  }

  reduceClick(): void {
    this.addOrReduceMultiple({ addORReduce: false });
  }

  onClickCannonPanel(): void {
    void PopLayerManger.popView(ViewConstantVals.CANNONSELECT, undefined, null, null, null, true);
    // A player who wears another cannon has chosen it, and knows the way.
    if (this.nCannonType === BASIC_CANNON) LoginManger.onDealModuleGuide(SKIN_SHOP_GUIDE);
  }

  reportClick(): void {
    void PopLayerManger.popView(ViewConstantVals.REPORTPEOPLEVIEW);
  }

  callPay(): void {
    if (!isPayHidden()) return GameUtil.openMall();
    const offersAccount =
      !GameUtil.globalDataInfo.bShowShareGiftLayer && GameUtil.getValForKey('gongZhongHaoOpen') === '1';
    void PopLayerManger.popView(offersAccount ? ViewConstantVals.GONGZHONGHAO : ViewConstantVals.SHAREGIFT);
  }

  // ---- The rules in which the makes differ

  /** Milliseconds between shots. */
  abstract fireInterval(notice: FireSpeedNotice): number;

  abstract playFireAnimation(barrel: Node): void;

  /** Whether that chair's player shoots without bullets. */
  getMyPowerfulStatus(_chairId: number): boolean {
    return false;
  }

  /** A score as the panel shows it. */
  getValueByW(score: number): number {
    return Math.floor(score);
  }

  vipBadge(level: number): SpriteFrame | undefined {
    return this.vipImage[GameUtil.checkVipLevel(level)];
  }

  /** The score, in the server's units, no longer pays for the multiple, but for a smaller one. */
  askForPayableMultiple(score: number): void {
    const { cannonMulti, maxCanoon, minCanoon, nowCannoon } = this.enterRoomResp;
    this.cannonUtils.sendAddOrReduceMultiple(cannonMulti, false, maxCanoon, minCanoon, nowCannoon, true, score);
  }

  /**
   * Called when the score no longer pays for a shot. True while beans are on their way that a play has kept for the player:
   * they count before his seat steps down or he is offered any.
   */
  fetchBeans(): boolean {
    return false;
  }

  /** Whether the buff of that id is announced with a pop-up. */
  popsUpBuff(buffId: number): boolean {
    return buffId === 1;
  }

  protected abstract init(): void;

  /** Builds what a new skin needs; the seat's fields hold it already. */
  protected abstract rebuildForSkin(change: CannonChange): void;

  protected abstract rebuildForMultiple(notice: MultipleNotice): void;

  protected callSetUserInfo(info: PanelInfo): void {
    this.panel.callSetUserInfo(info);
  }

  protected callChangeCannon(change: CannonChange): void {
    const { type = this.nCannonType, level = this.nCannonLevel, cannonmultiple = this.nCannonmultiple } = change;
    this.nCannonType = GameUtil.subCannonId(type);
    this.nCannonLevel = level;
    this.nCannonmultiple = cannonmultiple;
    this.rebuildForSkin(change);
  }

  /** The price holds at once, however long the barrel takes to load. */
  protected changeCannonMultiple(notice: MultipleNotice): void {
    this.nCannonLevel = notice.level;
    this.nCannonmultiple = notice.cannonmultiple;
    this.rebuildForMultiple(notice);
  }

  /** Starts the fire clock, and has the multiple announced, which builds its barrel. */
  protected announceMultiple(): void {
    this.trigger.initFire();
    this.cannonUtils.setUserArtillery(this.enterRoomResp, this.chairId);
  }

  /** Builds run one after another, each from the seat as it is by then: none is lost, and the newest is what stays. */
  protected build(job: () => Promise<unknown>): Promise<unknown> {
    this._cannonMultipleLock = this._cannonMultipleLock
      .then(() => this.isValid && job())
      .catch((error: unknown) => log.error('A cannon could not be built', error));
    return this._cannonMultipleLock;
  }

  private setTopOrBottom(): void {
    this.m_nInfo.active = true;
    this.shot._cannonFirePoint = this.anchorPosition;
  }

  private callRemoveCannon(): void {
    this.node.destroy();
  }

  private notifyCannonHide(isHidden = true): void {
    if (this.mpCannon) this.mpCannon.active = !isHidden;
  }
}

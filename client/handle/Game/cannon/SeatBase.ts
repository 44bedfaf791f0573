import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import {
  bind,
  bindAll,
  bindOptional,
  events,
  Label,
  log,
  Node,
  type Point,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { layers } from '../layers';
import type { CannonLayer } from './CannonLayer';
import { CannonUtils } from './CannonUtils';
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
import type { CannonChange, FireSpeedNotice, ForChair, MultipleNotice, PanelInfo } from './seatEvents';

/**
 * One player's place at the table: what all makes of seat share. Each duty is a module in `seat/`; a make adds how its
 * cannon is built and overrides the rules in which it differs.
 */
export abstract class SeatBase extends WebsocketComponent {
  vipImage = bindAll(SpriteFrame);
  // Pairs: the bottom panel's, then the top panel's.
  headSprite = bindAll(Sprite);
  headBorderSprite = bindAll(Sprite);
  levelLabel = bindAll(Label);
  nickNameLabel = bindAll(Label);
  vipSprite = bindAll(Sprite);
  scoreLabel = bindAll(Label);
  levelProgressBar = bindAll(ProgressBar);
  bottomInfoNode = bind(Node);
  topInfoNode = bind(Node);
  cannonNode = bind(Node);
  cannonMultipleLabel = bindOptional(Label);
  p_bankRuptcy = bind(Node);

  // Set by the seats layer before the seat is added.
  chairId = -1;
  bIsTop = false;
  isAndroid = false;
  nCannonType = 1;
  /** The barrel level: 0, 1 or 2. */
  nCannonLevel = 1;
  nWingType: number | null = 0;
  enterRoomResp = buildProto.GameServerEnterRoomResp.create({});

  /** In display units. */
  nCannonmultiple = 0;
  /** The cannon stands and can fire. */
  isLoadOver = true;
  /** The barrel. */
  mpCannon: Node | null = null;

  readonly cannonUtils = new CannonUtils();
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

  private _nCannonStage = 1;
  private builds: Promise<unknown> = Promise.resolve();

  get nCannonStage(): number {
    return this._nCannonStage;
  }

  set nCannonStage(stage: number | undefined) {
    this._nCannonStage = stage || 1;
  }

  /** The index of this seat in the pairs. */
  get side(): number {
    return Number(this.bIsTop);
  }

  /** The angles at which barrel and base rest. */
  get m_iCannonRotation(): number {
    return this.bIsTop ? -90 : 90;
  }

  get m_iCannonBaseRotation(): number {
    return this.bIsTop ? 180 : 0;
  }

  /** Where the seat stands on the screen. */
  get anchorPosition(): Point {
    return (this.node.parent ?? this.node).position;
  }

  get cannonLayer(): CannonLayer | null {
    return layers.cannons();
  }

  get wingNode(): Node | null {
    return this.wing.node;
  }

  get cannonBankRuptcyView() {
    return this.bankruptcy.cannonBankRuptcyView;
  }

  get lockFishId(): number {
    return this.aim.lockFishId;
  }

  override onLoad(): void {
    const { trigger, aim, purse, shot, bankruptcy, multiple, energy, skinBuff, wing } = this;
    for (const duty of [trigger, aim, purse, shot, bankruptcy, multiple, energy, skinBuff, wing]) duty.listen();
    this.hearChair(ConstantVals.CALL_CANNON_SET_USERINFO, (info: PanelInfo) => this.callSetUserInfo(info));
    this.hearChair(ConstantVals.CALL_CANNON_DESTORY, () => this.node.destroy());
    this.hearChair(ConstantVals.CALL_CANNON_CHANGE_CANNON, change => this.callChangeCannon(change));
    this.hearChair(ConstantVals.CANNONCHANGEMULTIPLE, (notice: MultipleNotice) => this.changeCannonMultiple(notice));
    this.hearChairFirst(ConstantVals.CANNON_HIDE, (isHidden = true) => this.notifyCannonHide(isHidden));
    (this.bIsTop ? this.topInfoNode : this.bottomInfoNode).active = true;
    this.shot.firePoint = this.anchorPosition;
    this.init();
  }

  override update(): void {
    this.trigger.update();
  }

  // ---- Listening. A seat that was replaced in this frame hears nothing more.

  hear<Args extends unknown[]>(name: string, handler: (...args: Args) => unknown): void {
    events.on(name, (...args) => this.isValid && handler(...(args as Args)), this);
  }

  /** For an event whose record names a chair. */
  hearChair<Payload extends ForChair>(name: string, handler: (payload: Payload) => unknown): void {
    this.hear(name, (payload?: Payload) => payload?.chairId === this.chairId && handler(payload));
  }

  /** For an event whose first argument is a chair. */
  hearChairFirst(name: string, handler: (flag?: boolean) => unknown): void {
    this.hear(name, (chairId: number, flag?: boolean) => chairId === this.chairId && handler(flag));
  }

  // ---- What others ask of a seat

  fire(target: Point, radian?: number, bulletId?: number): void {
    this.shot.fire(target, radian, bulletId);
  }

  showBankRuptcyNode(isShown: boolean): void {
    void this.bankruptcy.showBankRuptcyNode(isShown);
  }

  setCannonExtraMult(multiple: number): void {
    this.enterRoomResp.nowCannoon = multiple;
    this.multiple.show(multiple);
  }

  addClick(): void {
    this.multiple.addOrReduceMultiple({ addORReduce: true });
  }

  reduceClick(): void {
    this.multiple.addOrReduceMultiple({ addORReduce: false });
  }

  onClickCannonPanel(): void {
    void PopLayerManger.popView(ViewConstantVals.CANNONSELECT);
  }

  reportClick(): void {
    void PopLayerManger.popView(ViewConstantVals.REPORTPEOPLEVIEW);
  }

  callPay(): void {
    if (!GameUtil.bWXApp() || !GameUtil.bHidePay())
      return PopLayerManger.popMallView(ViewConstantVals.MALL, { type: 0 });
    const offersAccount =
      !GameUtil.globalDataInfo.bShowShareGiftLayer && GameUtil.getValForKey('gongZhongHaoOpen') === '1';
    void PopLayerManger.popView(offersAccount ? ViewConstantVals.GONGZHONGHAO : ViewConstantVals.SHAREGIFT);
  }

  // ---- The rules in which the makes differ

  /** Milliseconds between shots. */
  abstract fireInterval(notice: FireSpeedNotice): number;

  abstract playFireAnimation(barrel: Node): void;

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
    this.multiple.show(cannonmultiple);
    this.rebuildForSkin(change);
  }

  /** The price holds at once, however long the barrel takes to load. */
  protected changeCannonMultiple(notice: MultipleNotice): void {
    this.nCannonLevel = notice.level;
    this.multiple.show(notice.cannonmultiple);
    this.rebuildForMultiple(notice);
  }

  /** Starts the fire clock, and has the multiple announced, which builds its barrel. */
  protected announceMultiple(): void {
    this.trigger.initFire();
    this.cannonUtils.setUserArtillery(this.enterRoomResp, this.chairId);
  }

  /** Builds run one after another, each from the seat as it is by then: none is lost, and the newest is what stays. */
  protected build(job: () => Promise<unknown>): Promise<unknown> {
    this.builds = this.builds
      .then(() => this.isValid && job())
      .catch((error: unknown) => log.error('A cannon could not be built', error));
    return this.builds;
  }

  private notifyCannonHide(isHidden: boolean): void {
    if (this.mpCannon) this.mpCannon.active = !isHidden;
  }
}

import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, type CannonSkinBuffResp, CmdCode, type NobleBanInfoRes } from '@game/common/proto';
import { bind, bindOptional, events, Node, type Point, Prefab, scenes } from '@game/engine';
import type { Cannon } from './Cannon';
import type { CannonStateEnum } from './CannonData';
import { followBank } from './layer/bankReplies';
import { Seating } from './layer/Seating';
import { SkillButton } from './layer/SkillButton';
import { StateBadges } from './layer/StateBadges';
import { fireOnTouch } from './layer/touchToFire';
import { CannonGoldLess } from './relief/CannonGoldLess';
import type { SkillButtonState } from './seatEvents';
import type { NobleLockRoom } from '@game/client/handle/layerScript/HonourNoble/NobleLockRoom';

const CHAIRS = [0, 1];
const NOBLE_LOCK = 'noble_lock_view';
const NOBLE_LOCK_Y = 580;
const COUNT_DOWN = 'countDown';
const COUNT_DOWN_DELAY = 2;

/** The room's layer that owns the two seats and answers everybody's questions about them. */
export class CannonLayer extends WebsocketComponent {
  /** The seat: a `Cannon`, or one derived from it. */
  cannon = bind(Prefab);
  cannonSkillBtn = bindOptional(Prefab);
  OtherRootNode = bind(Node);
  /** Shows while the other chair is free. */
  waitingNode = bindOptional(Node);

  /** A skin buff that the own seat hasn't applied yet. */
  buffResp: CannonSkinBuffResp | null = null;
  /** The own seat shows its bankruptcy sign. */
  bankRuptcy = false;

  readonly skillButton: SkillButton = new SkillButton(this);
  private readonly badges = new StateBadges(this);
  private _noble_lockView: Node | null = null;
  /** The two seats, indexed by their side of the screen. */
  private readonly seats: (Cannon | undefined)[] = [];

  get m_pBottomCannon(): Cannon | null {
    return this.seats[0]?.isValid ? this.seats[0] : null;
  }

  get m_pTopCannon(): Cannon | null {
    return this.seats[1]?.isValid ? this.seats[1] : null;
  }

  override onLoad(): void {
    fireOnTouch(this);
    followBank(this);
    new Seating(this).listen();
    this.listenForExtras();
    this.node.addChild(new Node('goldLess')).addComponent(CannonGoldLess);
    this.sendGameMsg(CmdCode.CANNON_SKIN_LIST);
    readFirePace();
  }

  override start(): void {
    void this.onAddCountDown();
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.siteDownRespInfo.clear();
  }

  // ---- The seats, by chair

  getCannonInfo(chairId: number): { pos: Point; node: Node | null } | undefined {
    const seat = this.seatAt(chairId);
    return seat ? { pos: seat.node.position, node: seat.mpCannon } : undefined;
  }

  getCannonPostionForChairId(chairId: number): Point {
    const seat = GameUtil.isMyChair(chairId) ? this.m_pBottomCannon : this.m_pTopCannon;
    return seat?.anchorPosition ?? { x: 0, y: 0 };
  }

  /** The multiple, in display units. */
  getCannonNumberForChairId(chairId: number): number | undefined {
    return this.seatAt(chairId)?.nCannonmultiple;
  }

  getCannonTypeForChairId(chairId: number): number | undefined {
    return this.seatAt(chairId)?.nCannonType;
  }

  getCannonLevelForChairId(chairId: number): number | undefined {
    return this.seatAt(chairId)?.nCannonLevel;
  }

  getCannonStageForChairId(chairId: number): number | undefined {
    return this.seatAt(chairId)?.nCannonStage;
  }

  getCannonIsLoadOver(chairId: number): boolean | undefined {
    return this.seatAt(chairId)?.isLoadOver;
  }

  /** The whole seat. */
  getCannonNode(chairId: number): Node | null {
    return this.seatAt(chairId)?.node ?? null;
  }

  getWingNode(chairId: number): Node | null {
    return this.seatAt(chairId)?.wingNode ?? null;
  }

  getWingType(chairId: number): number {
    return this.seatAt(chairId)?.nWingType ?? 0;
  }

  // ---- Orders

  /** Puts a seat in the place of the one that is on its side. */
  putSeat(seat: Cannon): void {
    this.seats[seat.side]?.node.destroy();
    this.seats[seat.side] = seat;
    this.anchorOf(!seat.bIsTop).addChild(seat.node);
  }

  northSeaMonsterSpecialOp(seatPrefab: Prefab): void {
    this.cannon = seatPrefab;
  }

  reqOtherPlayerMsg(isRefresh = false): void {
    const cmd = isRefresh ? CmdCode.GAME_USER_INFO : CmdCode.GAMESERVER_CHAIRREQ;
    for (const chairID of CHAIRS) {
      if (!GameUtil.isMyChair(chairID)) this.sendGameMsg(cmd, buildProto.GameServerChairUserInfoReq, { chairID });
    }
  }

  reqNobleLockInfo(): void {
    this.sendGameMsg(CmdCode.NOBLE_QUERY_BAN_INFO);
  }

  /** The widget with which a noble keeps the other chair free. */
  setNobleLockView(isShown: boolean, info?: NobleBanInfoRes): void {
    if (!isShown) this._noble_lockView?.destroy();
    else if (info) void this.addNobleLock(info);
  }

  setCannonState(state: CannonStateEnum, isBottom: boolean): void {
    this.badges.show(state, isBottom, this.anchorOf(isBottom));
  }

  setCannonSpeed(percent: number): void {
    if (this.m_pBottomCannon) this.m_pBottomCannon.yueMiaoFireSpeed = percent / 100;
  }

  /**
   * Adds the count-down that sends an idle player out; with the flag, takes a running one away. It lies over the views,
   * since a player who reads one for long must see it, too.
   */
  async onAddCountDown(isRemoval = false): Promise<void> {
    const running = scenes.current?.child(COUNT_DOWN);
    if (isRemoval && running) return running.destroy();
    await this.wait(COUNT_DOWN_DELAY);
    await this.spawn('/fish/game/countDown', { name: COUNT_DOWN, sameName: 'keep', parent: scenes.current });
  }

  private seatAt(chairId: number): Cannon | null {
    return (GameUtil.isMyChair(chairId) ? this.m_pBottomCannon : null) ?? this.m_pTopCannon;
  }

  private anchorOf(isBottom: boolean): Node {
    return this.node.get(isBottom ? ConstantVals.BOTTOM : ConstantVals.TOP);
  }

  private listenForExtras(): void {
    events.on(ConstantVals.PAOTAI_SHOW_SKILL_BTN, (state: SkillButtonState) => this.skillButton.show(state), this);
    events.on(ConstantVals.PAOTAI_STATE_DESC, this.setCannonState, this);
    events.on(ConstantVals.ADDCOUNTDOWNNODE, this.onAddCountDown, this);
    this.listen(CmdCode.CANNON_SKIN_LIST, buildProto.CannonSkinListResp, list => {
      GameUtil.cannonSkinList = list;
      // The list says how much energy is needed, and may come after the bar.
      events.emit(ConstantVals.PAOTAI_ENERGY_REFRESH);
    });
    this.listen(CmdCode.CANNON_SKIN_BUFF, buildProto.CannonSkinBuffResp, this.takeSkinBuff);
    this.listen(CmdCode.CANNON_SPEED, buildProto.CannonSpeedResp, it => this.setCannonSpeed(it.speed));
    this.listen(CmdCode.SEASON_YUMIAO_SPEED_BUFF, buildProto.YueMiaoSpeedBuffResp, it =>
      this.setCannonSpeed(it.speedup),
    );
    this.listen(CmdCode.NOBLE_QUERY_BAN_INFO, buildProto.NobleBanInfoRes, info => {
      if (info.showLock) this.setNobleLockView(true, info);
    });
    const askForLock = () => this.m_pTopCannon || this.reqNobleLockInfo();
    // The player may have bought his rank just now, or another month gives him new uses.
    this.listen(CmdCode.NOBLE_QUERY_INFO, null, askForLock);
    events.on(ConstantVals.TODAYEND, askForLock, this);
  }

  private takeSkinBuff(buff: CannonSkinBuffResp): void {
    this.buffResp = buff.buffStatus === 0 ? null : buff;
    if (this.buffResp) events.emit(ConstantVals.ADD_CANNON_SKIN_BUFF, buff);
    else events.emit(ConstantVals.SHOW_CANNON_SKIN_BUFF, { isshow: false, buffid: buff.buffId });
  }

  private async addNobleLock(info: NobleBanInfoRes): Promise<void> {
    const widget = await this.spawnScript<NobleLockRoom>('fish/game/nobleLock', 'NobleLockRoom', {
      name: NOBLE_LOCK,
      sameName: 'keep',
      at: { x: ConstantVals.SCREENWIDTH / 2, y: NOBLE_LOCK_Y },
      setup: lock => lock.initView(info),
    });
    if (widget) this._noble_lockView = widget.node;
    // Somebody may have sat down while it loaded.
    if (this.m_pTopCannon) this.setNobleLockView(false);
  }
}

function readFirePace(): void {
  const shotsPerSecond = parseInt(GameUtil.getValForKey('baseBulletInterval'), 10);
  if (shotsPerSecond > 0) ConstantVals.CANNONONESECONDBULLETCOUNT = shotsPerSecond;
  ConstantVals.CANNONNORMALFIRESPEED = 1000 / ConstantVals.CANNONONESECONDBULLETCOUNT;
}

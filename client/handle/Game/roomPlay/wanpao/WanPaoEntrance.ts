import { BulletCollisionData, BulletCollisionType } from '@game/client/handle/Game/fish/collision/CollisionData';
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { clockText } from '@game/client/util/math/time';
import { open, tell } from '@game/client/util/shorthands';
import { GAINED } from '@game/client/util/views/turns';
import { buildProto, CmdCode, type HouYiFightingAssembleBowResp, type HouYiFightingInfoResp } from '@game/common/proto';
import { act, bind, events, Label, Node, Prefab } from '@game/engine';
import { HouYiCannonType } from '../../cannon/skinPaths';
import { CannonRoomEntrance } from '../CannonRoomEntrance';
import { type RankChange, RoomPlayType } from '../RoomPlayConfig';
import { storedRanks, WanPaoSharedData, WanPaoViewConstantVals, YuhuangDadiFishType } from './WanPaoData';

const TICKS_PER_FETCH = 11;
const HOUR = 3600;
const SLIDE = { distance: 300, seconds: 1 };

/** The barrel's level is not part of it: that follows the multiple, which may change under the bow.  */
type WornCannon = [type?: number, cannonStage?: number];

const emperor = () => layers.fish()?.getFishForFishType(YuhuangDadiFishType);

/** The bow play's panel: it counts down to the Jade Emperor, offers the bow while he is here, and swaps the cannons. */
export class WanPaoEntrance extends CannonRoomEntrance {
  bigTimeLabel = bind(Label);
  smlTimeLabel = bind(Label);
  bowLeftLabel = bind(Label);
  bigTipsLabel = bind(Label);
  wearPrefab = bind(Prefab);
  /** Shows on the small panel while no count-down runs. */
  smlTipsNode = bind(Node);

  protected readonly play = RoomPlayType.WANPAO;

  /** Seconds. */
  private nextAppearTime = 0;
  /** Until the server has told the time, the panel shows neither the time nor that the emperor is here. */
  private isTold = false;
  private readonly watch = new Stopwatch();
  private wearNode!: Node;
  /** By chair, the cannon that the bow has replaced. */
  private readonly oldCanonLevelMap = new Map<number, WornCannon>();
  private readonly restingY = new WeakMap<Node, number>();
  private _pauseTimer = false;
  private ticks = 0;

  private get timeLeft(): Label {
    return this.isBig ? this.bigTimeLabel : this.smlTimeLabel;
  }

  override onSwitched(): void {
    this.refreshTime();
    // The big form still shows while it slides away, and the small one then needs its time at once.
    this.scheduleOnce(this.refreshTime, 0.6);
  }

  clickMainLayer(): void {
    open(WanPaoViewConstantVals.MainLayer);
  }

  clickRuleLayer(): void {
    open(WanPaoViewConstantVals.RuleLayer);
  }

  fetchInfo(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_INFO);
  }

  notifyWanPaoPauseTime(isPaused: boolean): void {
    this._pauseTimer = isPaused;
    if (!isPaused) this.fetchInfo();
  }

  refreshTime(): void {
    if (!this.isTold) return;
    this.nextAppearTime = Math.max(0, this.nextAppearTime);
    const isCounting = this.nextAppearTime > 0 && !emperor();
    this.timeLeft.node.active = isCounting;
    this.timeLeft.string = clockText(this.nextAppearTime % HOUR);
    this.smlTipsNode.active = !isCounting;
    this.bigTipsLabel.string = isCounting ? 'hjl' : 'jlz...';
  }

  showWearHouYiGong(): void {
    this.wearNode.active = true;
    this.refreshTime();
  }

  /** The seat slides out of the screen, and comes back with that cannon. */
  changeCannon(chairId: number, ...[type, cannonStage]: WornCannon): void {
    const seat = layers.cannons()?.getCannonNode(chairId);
    if (!seat) return;
    const y = this.restingY.get(seat) ?? seat.y;
    this.restingY.set(seat, y);
    const slideTo = (offset: number) => act.moveTo(SLIDE.seconds, { x: seat.x, y: y + offset });
    const swap = act.call(() => events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { chairId, type, cannonStage }));
    seat.run(
      act.sequence(slideTo(GameUtil.isMyChair(chairId) ? -SLIDE.distance : SLIDE.distance), swap, slideTo(0)),
      'bow',
    );
  }

  protected override openPlay(): boolean {
    this.wearNode = this.wearPrefab.instantiate();
    this.wearNode.active = false;
    layers.buttons()?.node.addChild(this.wearNode);
    this.whenDestroyed(() => this.wearNode.destroy());
    this.listen(CmdCode.HOU_YI_FIGHTING_INFO, buildProto.HouYiFightingInfoResp, this.takeInfo);
    this.listen(CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW, buildProto.HouYiFightingAssembleBowResp, this.wearBow);
    this.listen(CmdCode.HOU_YI_FIGHTING_REMOVE_BOW, buildProto.HouYiFightingRemoveBowResp, ({ chairId }) =>
      this.removeBow(chairId),
    );
    WanPaoSharedData.watch('bowCount', count => (this.bowLeftLabel.string = `x${count}`), this, true);
    WanPaoSharedData.watch('hasYuDi', isHere => this.followEmperor(isHere), this, WanPaoSharedData.data.hasYuDi);
    this.schedule(this.tick, 1);
    this.fetchInfo();
    events.on(WanPaoViewConstantVals.WanPaoPauseTimeDown, this.notifyWanPaoPauseTime, this);
    // A bow can be won in any view, and nothing else asks while the emperor is here.
    events.on(GAINED, () => this.fetchInfo(), this);
    // The next player in the other chair must not get this cannon.
    events.on(ConstantVals.OTHER_CHAIR_FREE, () => this.oldCanonLevelMap.delete(GameUtil.userInfo.chairIdOther), this);
    return true;
  }

  protected fetchRanks(): Promise<RankChange> {
    return this.fetchGameData(
      CmdCode.HOU_YI_FIGHTING_PAGE_RP,
      buildProto.HouYiPageRpInfoResp,
      buildProto.HouYiPageRpInfoReq,
      storedRanks(),
    );
  }

  private tick(): void {
    if (this._pauseTimer) return;
    if (++this.ticks % TICKS_PER_FETCH === 0) this.fetchInfo();
    this.nextAppearTime -= this.watch.lap();
    this.refreshTime();
  }

  private takeInfo({ bowCount, nextAppearTime }: HouYiFightingInfoResp): void {
    WanPaoSharedData.data.bowCount = bowCount;
    this.nextAppearTime = nextAppearTime / 1000;
    this.isTold = true;
    this.watch.restart();
    this.refreshTime();
  }

  private followEmperor(isHere: boolean): void {
    if (isHere) return this.showWearHouYiGong();
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_REMOVE_BOW);
    this.wearNode.active = false;
  }

  private wearBow({ tips, chairId, bowCount }: HouYiFightingAssembleBowResp): void {
    if (tips) return tell(tips);
    if (GameUtil.isMyChair(chairId)) {
      WanPaoSharedData.data.bowCount = bowCount;
      const fish = emperor();
      if (!fish?.isValid) return;
      fish.node.opacity = 255;
    }
    BulletCollisionData.setCurrentType(chairId, BulletCollisionType.HouYiGong);
    const cannons = layers.cannons();
    const type = cannons?.getCannonTypeForChairId(chairId);
    if (!cannons || type === HouYiCannonType) return;
    this.oldCanonLevelMap.set(chairId, [type, cannons.getCannonStageForChairId(chairId)]);
    this.changeCannon(chairId, HouYiCannonType);
  }

  private removeBow(chairId: number): void {
    const old = this.oldCanonLevelMap.get(chairId);
    this.oldCanonLevelMap.delete(chairId);
    if (!old) return;
    const worn = layers.cannons()?.getCannonTypeForChairId(chairId);
    // A skin that was chosen meanwhile stays. The old one still shows while the seat is sliding out for the bow.
    if (worn === HouYiCannonType || worn === old[0]) this.changeCannon(chairId, ...old);
  }
}

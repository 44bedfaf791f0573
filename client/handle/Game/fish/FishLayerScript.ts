import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { FREEZE_SECONDS } from '@game/common/ids';
import { buildProto, CmdCode, type GameServerBossFishInfo } from '@game/common/proto';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, PauseFishRunType } from '@game/client/util/ConstantVals';
import { getHitStatusShow } from '@game/client/util/gameutil/config';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, events, host, Mask, Node, type Point, type Size } from '@game/engine';
import * as requests from '../catch/catchRequests';
import * as hits from '../catch/hitTests';
import { listenForCatches } from '../catch/listenForCatches';
import * as targets from '../catch/targets';
import type { BulletCollisionType } from './collision/CollisionData';
import type { Fish } from './Fish';
import type { FishFacts } from './factory/fishFactory';
import { fishPools } from './factory/fishPools';
import * as arrivals from './layer/arrivals';
import { BossEntry } from './layer/BossEntry';
import * as pushes from './layer/pushes';
import { rushOut } from './layer/rushOut';
import { Limelight } from './looks/Limelight';
import type { Path } from './path/Path';

/** By this much the clock and the frames may differ at any time. */
const FRAME_JITTER_SECONDS = 0.1;

const FREEZE_MS = FREEZE_SECONDS * 1000;

/** Where a fish was when it left the list: awards are placed there. */
export interface PropFish {
  fishType: number;
  fishPos: Point;
  fishScore: number;
}

/** Something that is yet to come into the sea. If it `swims`, it waits as long as the sea is frozen, as all fish do. */
interface Arrival {
  at: number;
  swims: boolean;
  arrive(at: number): unknown;
}

declare module '@game/engine' {
  interface NamedComponents {
    FishLayerScript: FishLayerScript;
  }
}

const placeOf = (fish: Fish): PropFish => ({
  fishType: fish.fishType,
  fishPos: fish.getPostion(),
  fishScore: fish.fishScore,
});

/** Owns the room's fish: every other part finds a fish through its list. Each duty is a module of its own. */
export class FishLayerScript extends WebsocketComponent {
  /** The fish in order of arrival, until the lock search sorts them. */
  readonly fishArray: Fish[] = [];
  /** The places of departed fish, by fish id. What they drop asks `takePlaceOf`. */
  propFishAry = new Map<number, PropFish>();
  virtPropFishAry = new Map<number, PropFish>();
  crystalFishAry: unknown[] = [];
  /** The next push ends the wait of a player who entered during a formation. */
  checkFishInArray = true;
  _guideMainFishID = 0;
  /** Whether fish flash under the player's hits. */
  _isOpenHit = false;
  fishNode!: Node;
  _fishTalkNode!: Node;
  /** How often the sea was cleared: what was on its way before a clearing doesn't arrive after it. */
  clearings = 0;

  /** Fish that were caught before they came, as while their picture loads or a wave rolls. They never appear. */
  private readonly caughtUnseen = new Set<number>();
  private readonly bosses = new BossEntry(this);
  private readonly limelight = new Limelight();
  /** Until when the fish have swum, by `clock.elapsed()`. */
  private swumUntil = clock.elapsed();
  private coming: Arrival[] = [];
  /** Since when and until when the sea stands still, by `clock.elapsed()`. */
  private frozen?: { since: number; until: number };
  /** The fish that a show hides, with their ids, since a pooled fish may become another one. */
  private readonly hidden = new Map<Fish, number>();

  override onLoad(): void {
    this.fishNode = this.node.addChild(new Node('fishNode'));
    this._fishTalkNode = this.node.addChild(new Node('fishTalkNode'));
    this._isOpenHit = getHitStatusShow();
    pushes.listenToFishPushes(this);
    listenForCatches(this);
    this.listen(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, this.bossFishconfig);
    events.on(ConstantVals.REMOVEFISHEVENT, this.notifyRemoveFihs, this);
    events.on(ConstantVals.NOTIFYCREATESHIP, this.notifyCreateShip, this);
    events.on(ConstantVals.CANNON_IN_EXTRA, this.cleanFishForExtraState, this);
    // Another room counts its fish from the start.
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, () => this.caughtUnseen.clear(), this);
    events.on(ConstantVals.OPERATION_ALL_FISH_RUNING, ({ value, type }) => this.noteFreeze(value, type), this);
  }

  override start(): void {
    if (!host.device.native) return;
    for (const above of [this.node.parent, this.node.parent?.parent]) {
      const mask = above?.getComponent(Mask);
      if (mask) mask.enabled = false;
    }
  }

  override update(dt: number): void {
    const now = clock.elapsed();
    // The player who has frozen the sea may have hidden the page, while the server's fish swam on.
    if (this.frozen && now >= this.frozen.until)
      events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value: false, type: PauseFishRunType.FROZEN });
    this.catchUp(now, dt);
    // Fish that a show hides get no frames of their own.
    for (const [fish, id] of this.hidden) if (fish.isStill(id) && !fish.isDie) fish.follower?.update(dt);
    this.limelight.follow(this.fishArray, dt);
    const due = this.coming.filter(({ at, swims }) => at <= now && !(swims && this.frozen));
    if (due.length === 0) return;
    this.coming = this.coming.filter(each => !due.includes(each));
    for (const { at, arrive } of due) arrive(at);
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bFishArrayIng = false;
    this.bosses.forget();
    fishPools.destroyAll();
  }

  // Finding fish

  getFishAry(): Fish[] {
    return this.fishArray;
  }

  getFishForFishId(fishId: number): Fish | null {
    const { fishArray } = this;
    // A plain loop: every locked bullet asks in every pass.
    for (let i = 0; i < fishArray.length; i++) if (fishArray[i].fishId === fishId) return fishArray[i];
    return null;
  }

  getFishForFishType(kind: number): Fish | null {
    return this.fishArray.find(fish => fish.fishType === kind) ?? null;
  }

  get livingFish(): Fish[] {
    return this.fishArray.filter(fish => fish.isValid && !fish.isDie);
  }

  getFishWorldPostion(): Point[] {
    return this.livingFish.map(fish => fish.node.worldPosition);
  }

  getCrystalFishCount(node: Node): string {
    return arrivals.crystalOf(node)?.countInfo ?? '';
  }

  /**
   * Hides the fish that swim, or shows the same again, where the server has them by then. A formation's fish that wait
   * for their turn stay hidden.
   */
  setFishActiveByState(active: boolean): void {
    for (const fish of active ? [] : this.livingFish.filter(({ node }) => node.active))
      this.hidden.set(fish, fish.fishId);
    for (const [fish, id] of this.hidden) {
      if (!fish.isStill(id) || fish.isDie) continue;
      if (active) fish.follower?.catchUp();
      fish.node.active = active;
    }
    if (active) this.hidden.clear();
  }

  // Hitting and catching

  hitTest(shot: hits.Shot, at: Point): boolean {
    return hits.hitTest(this, shot, at);
  }

  getFishHitTestList(list: Fish[], strike: hits.Strike, at: Point): boolean {
    return hits.getFishHitTestList(this, list, strike, at);
  }

  pushCatch(bulletId: number, touched: Fish[], chairId: number, bulletType?: number | null, at?: Point): void {
    requests.pushCatch(this, bulletId, touched, chairId, bulletType, at);
  }

  catchFishJudge(fish: Fish, request: requests.SpecialCatch): boolean {
    return requests.catchFishJudge(this.fishArray, fish, request);
  }

  isActivityFish(fish: Fish, size?: Size): boolean {
    return targets.isActivityFish(fish, size);
  }

  isActivityFishWithBulletCollisionType(fish: Fish, type: BulletCollisionType, size?: Size): boolean {
    return targets.isActivityFishWithBulletCollisionType(fish, type, size);
  }

  lockingTouchHitTest(point: Point, chairId: number, current?: Fish | null): Fish | null {
    return targets.lockingTouchHitTest(this.fishArray, point, chairId, current);
  }

  getSwitchToHighestFish(current?: Fish | null): Fish | null {
    return targets.getSwitchToHighestFish(this.fishArray, current);
  }

  // Arriving

  /** Adds a fish that swims a path of the table. It joins the list once it is built. */
  addFishToUi(...fish: arrivals.PushedFish): void {
    void arrivals.addOnTablePath(this, ...fish);
  }

  /** Null when no fish came of it. One that is added inactive waits for `wakeFish`. */
  addFishForPathToUi(fishId: number, path: Path | null, ...rest: arrivals.FactsAndActive): Promise<Fish | null> {
    return arrivals.addOnPath(this, fishId, path, ...rest);
  }

  getFishNodeIndex(kind: number, multiple?: number): number {
    return arrivals.zIndexOf(kind, multiple);
  }

  isCannonExtraAndExtraFish(kind: number): boolean {
    return arrivals.isBarredFromInstance(kind);
  }

  checkInFishArray(): void {
    pushes.endFormationWait(this);
  }

  /** The server has let go of these fish. If one showed up afterwards, it would cost shots that can win nothing. */
  noteCaught(fishIds: readonly number[]): void {
    for (const id of fishIds) if (!this.getFishForFishId(id)) this.caughtUnseen.add(id);
  }

  mayArrive(fishId: number): boolean {
    return this.getFishForFishId(fishId)?.isDie !== false && !this.caughtUnseen.has(fishId);
  }

  /** How long the sea has stood still by now, if it froze after that time. */
  frozenMsSince(toldAt: number): number | undefined {
    const { frozen } = this;
    return frozen && frozen.since >= toldAt ? clock.elapsed() - frozen.since : undefined;
  }

  /** Calls `arrive` with the time at which the fish were due. A clearing of the sea cancels it. */
  laterInThisSea(seconds: number, arrive: (at: number) => unknown, swims = false): void {
    this.coming.push({ at: clock.elapsed() + seconds * 1000, arrive, swims });
  }

  // Bosses

  /** Set by the lamp skill while its bubble shows. */
  set isLowHightFalg(isLit: boolean) {
    this.bosses.setLamp(isLit);
  }

  bossFishconfig(config: GameServerBossFishInfo): void {
    this.bosses.configure(config);
  }

  createSmallBoss(fishId: number, ...facts: FishFacts): void {
    this.bosses.announce(fishId, facts);
  }

  notifyCreateShip(): void {
    this.createShipBoss();
  }

  createShipBoss(): void {
    this.bosses.launchShip();
  }

  // Leaving

  notifyRemoveFihs({ fishid }: { fishid: number }): void {
    this.popFishForFishId(fishid);
  }

  /** With `keepNode` the fish only leaves the list; its death releases the node. */
  popFishForFishId(fishId: number, keepNode = false): void {
    const fish = this.note(fishId, this.propFishAry);
    if (fish) this.drop(fish, keepNode);
  }

  popVirtFishForFishId(fishId: number): void {
    this.note(fishId, this.virtPropFishAry);
  }

  /** Where a fish has died, or will: the server's word of a drop may come seconds before the end of its show. */
  takePlaceOf(fishId: number, places = this.propFishAry): PropFish | undefined {
    const fish = this.getFishForFishId(fishId);
    const place = places.get(fishId) ?? (fish ? placeOf(fish) : undefined);
    places.delete(fishId);
    return place;
  }

  /** All fish swim on, but nothing can hit them any more. */
  allFishDieNotPop(): void {
    for (const fish of this.fishArray) fish.isDie = true;
  }

  /** Answers the ids that it removed. */
  clearAllFish(): number[] {
    const ids = this.fishArray.map(fish => fish.fishId);
    for (const id of ids) this.popFishForFishId(id);
    // What remains are fish whose nodes somebody else destroyed.
    this.fishArray.length = 0;
    this.clearings++;
    this.coming = [];
    this.frozen = undefined;
    this._guideMainFishID = 0;
    this.checkFishInArray = true;
    GameUtil.globalDataInfo.bFishArrayIng = false;
    events.emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: true });
    this._fishTalkNode.destroyAllChildren();
    return ids;
  }

  /**
   * All fish but the ship flee across the screen, and can be caught on their way. The ship's banner, which drives them
   * away, may wait for a show. So fish that have come after the ship's own time for it stay.
   */
  clearAllFishAnimation(): void {
    for (const fish of this.livingFish) {
      if (fish.fishType === FISHNAMETYPE.PIRATESSHIP || fish.cameAt > this.bosses.sweepsUntil) continue;
      rushOut(fish, () => this.drop(fish));
    }
  }

  cleanFishForExtraState(isInInstance: boolean): void {
    if (!isInInstance) return;
    this.clearAllFish();
    this.fishNode.destroyAllChildren();
  }

  /** Call it before the fish hear of the freeze, which counts from that moment also behind a hidden page. */
  private noteFreeze(isFrozen: boolean, reason?: PauseFishRunType): void {
    const now = clock.elapsed();
    this.catchUp(now);
    // For any other reason the fish stand still on this screen only.
    if (reason !== PauseFishRunType.FROZEN) return;
    const { since, until } = this.frozen ?? { since: now, until: now };
    // A freeze that begins before another ends lasts its own full time.
    this.frozen = isFrozen ? { since, until: now + FREEZE_MS } : undefined;
    if (isFrozen) return;
    this.swumUntil = Math.min(now, until);
    for (const each of this.coming) if (each.swims) each.at += this.swumUntil - since;
  }

  /** The server's fish swim on while this page is hidden or held up, and no frame counts for more than half a second. */
  private catchUp(now: number, dt = 0): void {
    this.swumUntil = Math.min(now, this.swumUntil + dt * 1000);
    const missed = (now - this.swumUntil) / 1000;
    if (missed < FRAME_JITTER_SECONDS) return;
    this.swumUntil = now;
    for (const fish of this.livingFish) fish.follower?.addElapsed(missed);
  }

  private note(fishId: number, notes: Map<number, PropFish>): Fish | undefined {
    const fish = this.fishArray.find(held => held.fishId === fishId && held.isValid);
    if (fish) notes.set(fishId, placeOf(fish));
    return fish;
  }

  private drop(fish: Fish, keepNode = false): void {
    const index = this.fishArray.indexOf(fish);
    if (index < 0) return;
    this.fishArray.splice(index, 1);
    if (!keepNode) fish.removeFish();
  }
}

/*
 * Runs a bullet from the shot to its end: takes a pooled node, fills in its fields, lets it fly,
 * tests it against the fish on every second frame and gives the node back. `flying` is the shared
 * state: `addBullet` appends to it, and `popBulletMap` is the one way out, after a hit, a tiger or
 * a general clearing. The player's shots go to the server, whose reply brings back score and wing
 * skills; the other seat's shots arrive as pushes and reach `addBullet` through an event. `onLoad`
 * must run before the first shot, since it creates `shotPower`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type GameServerFishBulletResp, type GameServerFishFireResp } from '@game/common/proto';
import { bind, events, log, type Point, Prefab } from '@game/engine';
import { NO_LOCK } from '../catch/hitTests';
import { BulletCollisionData } from '../fish/collision/CollisionData';
import { layers } from '../layers';
import { Bullets } from './Bullets';
import type { NetEvent } from './FishNetLayer';
import { bulletKindOf, bulletPoolKey } from './looks';
import { ShotPower } from './ShotPower';
import { WingShots } from './WingShots';

const POOL_SIZE = 10;

/** Owns the bullets of both seats: starts them, reports the player's shots, and tests them against the fish. */
export class BulletLayer extends WebsocketComponent {
  /** Pools that are made after a change use the new prefab. */
  bulletPrefab = bind(Prefab);

  /**
   * One pool for each key of `bulletPoolKey`, made on first demand. The stage isn't part of the
   * key, so bullets of different stages can share a pool.
   */
  private readonly _bulletPoolMap = new Map<string, MyNodePool>();
  /** The bullets in flight, oldest first. */
  private readonly flying: Bullets[] = [];
  private readonly wings = new WingShots();
  private shotPower!: ShotPower;
  /**
   * Rises in `bulletSend` and falls in `popBulletMap`; a `specialBullet` touches neither.
   */
  private _bulletCountMy = 0;
  private _towFrameCollision = true;

  /** The player's bullets in flight. */
  get bulletCountMy(): number {
    return this._bulletCountMy;
  }

  override onLoad(): void {
    this.shotPower = new ShotPower(this);
    this.listen(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp, this.shotbullets);
    this.listen(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, this.othershotbullets);
    events.on(
      ConstantVals.CALL_WING_CHANGE_WING,
      (change: { chairId: number }) => this.wings.drop(change.chairId),
      this,
    );
    // After a reconnection the server tells the player again which shots of his wing he is owed.
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, () => this.wings.drop(GameUtil.userInfo.chairId), this);
    events.on(ConstantVals.DELETE_TOTAL_BULLET, this.removeAllBullets, this);
  }

  override update(): void {
    // The flag starts true, so the first frame turns it false and skips the test; frames 2, 4 and
    // 6 run it.
    this._towFrameCollision = !this._towFrameCollision;
    if (this._towFrameCollision) this.collide();
  }

  override onDestroy(): void {
    for (const pool of this._bulletPoolMap.values()) pool.destroy();
  }

  bulletCountMaxStatus(): boolean {
    // `addBullet` doesn't check this itself, so a caller that wants the limit kept has to ask
    // first.
    return this._bulletCountMy >= ConstantVals.BULLETCOUNTLIMIT;
  }

  /** Fires a bullet for either seat; `radian` counts for the other seat only. True if a wing made it a tiger shot. */
  addBullet(
    radian: number | null | undefined,
    start: Point,
    target: Point,
    cannonType: number,
    cannonStage: number,
    cannonLevel: number,
    chairId: number,
    isAndroid = false,
    lockFishId = NO_LOCK,
    bulletId?: number | null,
  ): boolean {
    const isMine = GameUtil.isMyChair(chairId);
    const kind = bulletKindOf(cannonType, chairId);
    const bullet = this.poolFor(kind, chairId, cannonLevel).get().component(Bullets);
    bullet.bulletRadius = ConstantVals.BulletRadius[cannonLevel];
    // An id of 0 counts as none, just like null, and gets a new one.
    bullet.bulletId = bulletId || MathUtil.getNewBulletId();
    // While there is a locked fish to chase, `Bullets.run` passes over this heading; it takes
    // effect once the fish is gone.
    bullet.radian = isMine ? aimFromBelow(target) : lockFishId > 0 ? aimFromAbove(target) : (radian ?? 0);
    bullet.chairId = chairId;
    bullet.isMine = isMine;
    bullet.lastStart = start;
    bullet.cannonType = kind;
    bullet.cannonLevel = cannonLevel;
    // Set after chair, kind and level, because a changed stage loads the picture at once and the
    // picture's key is built from those three.
    bullet.cannonStage = cannonStage;
    bullet.isAndroid = isAndroid;
    bullet.lockFishId = lockFishId;
    // Read once at the shot, so a skill that ends in mid-flight changes neither the bullet's size
    // nor its net. Power 3 gives a scale of 1 + 0.3 * 2 = 1.6.
    bullet.power = this.shotPower.now(isMine);
    bullet.bulletCollisionType = BulletCollisionData.getCurrentType(chairId);
    this.node.addChild(bullet.node);
    this.flying.push(bullet);
    // Needs the fields set above. It starts the first leg, after which `lastStart` holds that
    // leg's end and no longer `start`.
    bullet.init();

    if (!isMine) {
      this.wings.checkOtherBullet(bullet, start);
      return false;
    }
    // Must follow `init`: a released tiger takes the end of the first leg and the node's angle
    // from the bullet.
    const isTiger = this.wings.checkAssistBullet(bullet, start);
    this.bulletSend(bullet.bulletId, start, target);
    // `bulletSend` has just counted the bullet, so taking it out here brings the count back to
    // where it was.
    if (isTiger) this.popBulletMap(bullet, false);
    return isTiger;
  }

  /** A shot of the powerful skill has no bullet: it strikes the locked fish at once. */
  specialBullet(
    _radian: number | null | undefined,
    start: Point,
    target: Point,
    _cannonType: number,
    _cannonLevel: number,
    chairId: number,
    _isAndroid = false,
    lockFishId = NO_LOCK,
    bulletId?: number | null,
  ): void {
    if (lockFishId === NO_LOCK || !GameUtil.isMyChair(chairId)) return;
    const fishLayer = layers.fish();
    const fish = fishLayer?.getFishForFishId(lockFishId);
    if (!fishLayer || !fish) return;
    const id = bulletId || MathUtil.getNewBulletId();
    // Not `bulletSend`: without a bullet in flight, nothing would ever lower the count again.
    this.reportShot(id, start, target);
    fishLayer.pushCatch(id, [fish], chairId);
  }

  popBulletMap(bullet?: Bullets | null, withNet = true): void {
    const index = bullet ? this.flying.indexOf(bullet) : -1;
    // A bullet that has already left `flying` is ignored, so it can't lower the count or enter its
    // pool twice.
    if (!bullet || index < 0) return;
    this.flying.splice(index, 1);
    if (bullet.isMine) this._bulletCountMy--;
    // Reads the node's position, so it comes before the node goes back to the pool.
    if (withNet) this.openNet(bullet);
    // Only the player's new bullets get this flag set afresh, and most kinds share a pool between
    // the seats. Left on, it could pass to a bullet of the other seat.
    bullet.assistBullet = false;
    this.poolFor(bullet.cannonType, bullet.chairId, bullet.cannonLevel).put(bullet.node);
  }

  /** One pass of all bullets over the fish. It allocates nothing until a bullet hits. */
  collide(): void {
    const fishLayer = layers.fish();
    if (!fishLayer) return;
    // The index stays put after a hit, because the removal moves the next bullet into its place:
    // when A of [A, B, C] hits, B is at 0 and is tested next.
    for (let i = 0; i < this.flying.length;) {
      const bullet = this.flying[i];
      if (fishLayer.hitTest(bullet, bullet.node)) this.popBulletMap(bullet);
      else i++;
    }
  }

  private poolFor(kind: number, chairId: number, level: number): MyNodePool {
    const key = bulletPoolKey(kind, chairId, level);
    let pool = this._bulletPoolMap.get(key);
    if (!pool) {
      log.info('创建子弹池', key);
      pool = new MyNodePool({ prefab: this.bulletPrefab, maxSize: POOL_SIZE });
      this._bulletPoolMap.set(key, pool);
    }
    return pool;
  }

  private bulletSend(bulletId: number, start: Point, target: Point): void {
    MusicManger.playEffectById(Effect.FAPAO);
    this.reportShot(bulletId, start, target);
    this._bulletCountMy++;
  }

  private reportShot(bulletId: number, start: Point, target: Point): void {
    // The angle is sent as seen from the bottom seat; the receiving client mirrors it in
    // `othershotbullets`.
    const shot = { bulletId, bulletx: start.x, bullety: start.y, bulletangle: aimFromBelow(target) };
    this.sendGameMsg(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq, shot);
    events.emit(ConstantVals.CUTDOWNINIT);
  }

  /** The net is that of the seat's cannon now, which may not be the one that fired. */
  private openNet(bullet: Bullets): void {
    const { chairId: who, cannonStage, power } = bullet;
    const { x, y } = bullet.node;
    const type = layers.cannons()?.getCannonTypeForChairId(who) ?? bullet.cannonType;
    const level = layers.cannons()?.getCannonLevelForChairId(who) ?? bullet.cannonLevel;
    events.emit(ConstantVals.ADDFISHNET, { type, level, cannonStage, x, y, who, power } satisfies NetEvent);
  }

  private removeAllBullets(): void {
    log.info('Bullets', '当前子弹数量:', this.flying.length);
    // Walks a copy, since `popBulletMap` cuts `flying` during the loop. Going from the back, each
    // cut takes the last element and shifts nothing.
    for (const bullet of this.flying.toReversed()) this.popBulletMap(bullet, false);
  }

  private shotbullets(resp: GameServerFishFireResp): void {
    const user = GameUtil.userInfo;
    user.lUserScore = resp.fishscore;
    // A total of 0 leaves the known experience as it is.
    if (resp.totalExp > 0) user.experience = resp.totalExp;
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: resp.fishscore, chairId: user.chairId });
    this.wings.checkWingBullet(resp);
  }

  /** The other player sent his shot as he sees it, from the bottom. His seat turns and calls `addBullet`. */
  private othershotbullets(push: GameServerFishBulletResp): void {
    const { charid, bulletId, bulletx: x, bullety: y, bulletangle, fishscore } = push;
    // Until that seat's cannon has loaded, the whole push is dropped: bullet, wing skill and
    // score.
    if (!layers.cannons()?.getCannonIsLoadOver(charid)) return;
    // Comes before the shot is fired, because it notes the id by which `addBullet` recognises the
    // bullet that carries a tiger.
    this.wings.checkWingBullet(push);
    // Mirrors the heading top to bottom: 3π/2, straight up, becomes π/2, straight down. A full 2π
    // is harmless, as `getTargetPoint` brings headings into one turn.
    const radian = 2 * Math.PI - bulletangle;
    events.emit(ConstantVals.CALLFIRE, { x, y, radian, chairId: GameUtil.userInfo.chairIdOther, bulletId });
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: fishscore, chairId: charid });
    events.emit(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS);
  }
}

/**
 * Measured from the cannon's fixed base, not from the point where the bullet starts.
 */
const aimFromBelow = (target: Point) => MathUtil.getCannoHdAngl(ConstantVals.CANNON_BASEPOS, target);
const aimFromAbove = (target: Point) => MathUtil.getCannoHdAngl(ConstantVals.CANNON_TOPBASEPOS, target);

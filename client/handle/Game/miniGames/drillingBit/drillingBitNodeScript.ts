/*
 * Takes one drill from aiming to blast. Until it is fired, the node turns with the cannon of its
 * chair; setInfo then starts the mover and the timer, and on the player's own drill also the hit
 * test that update runs. The timer drives the rest: it lights the fuse 3 seconds before the end
 * and calls explode at the end, which destroys the node. chairId and overTime must be set before
 * setInfo, which reads both; the two callbacks may stay null.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getCannoHdAngl } from '@game/client/util/math/geometry';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { ReflectUtil } from '@game/client/util/ReflectUtil';
import { SPECIALBULLETID } from '@game/common/ids';
import { Animation, bind, events, Node, type Point, Prefab } from '@game/engine';
import { BulletCollisionData } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { playSound } from '../playSound';

const SPEED = 1000;
/** In its last seconds it slows, and spins by so many degrees a second. */
const FUSE = { seconds: 3, slowing: 0.3, spin: 300 };
const MOST_RINGS = 30;
const animList = { red: 0, drop: 1 };

const headingTo = (point: Point) => -getCannoHdAngl(ConstantVals.CANNON_BASEPOS, point, true);

/** The drill: it bounces through the room, reports the fish that it touches, and blows up. */
export class drillingBitNodeScript extends ResourceKeepComponent {
  p_hitTestCirclePre = bind(Prefab);
  p_animNode = bind(Animation);
  p_lightNode = bind(Node);
  mover = bind(ReflectUtil);
  timer = bind(TimerUtile);
  chairId = 0;
  overTime = 0;
  isFired = false;
  sendCatchCallBack: ((touched: Fish[]) => void) | null = null;
  overCallBack: (() => void) | null = null;

  private rings!: MyNodePool;
  /**
   * Fish whose ring is showing now, kept so that onDestroy can clear their flags if the drill goes
   * first.
   */
  private readonly ringed = new Set<Fish>();
  private isTestingHits = false;
  private spin = 0;

  override onLoad(): void {
    this.rings = new MyNodePool({ prefab: this.p_hitTestCirclePre, maxSize: MOST_RINGS });
    events.on(ConstantVals.CALL_CANNON_ROTATION, this.follow, this);
    this.timer.pushLeftTimeCallBack(FUSE.seconds, () => this.lightFuse());
    this.timer.timeOverCallBack = () => void this.explode();
  }

  override update(dt: number): void {
    if (this.isTestingHits) this.testHits();
    // The spin is 0 until the fuse is lit; after that a frame of 0.02 seconds turns the node by 6
    // degrees.
    this.node.angle -= this.spin * dt;
  }

  override onDestroy(): void {
    // The flag lives on the fish, so one left set would keep the hit test passing over that fish,
    // even for another drill.
    for (const fish of this.ringed) fish.isShowDrillingBitCircle = false;
    events.emit(ConstantVals.CANNON_HIDE, this.chairId, false);
    events.emit(ConstantVals.DRILLINGFISHOVER, this.chairId);
    this.overCallBack?.();
    this.rings.destroy();
  }

  playDrop(): void {
    this.p_animNode.play(animList.drop);
  }

  stopDrop(): void {
    this.p_animNode.reset();
    this.p_lightNode.active = false;
  }

  /** Fires, the own drill at a point and another's at an angle. Gives the angle of flight. */
  setInfo(point?: Point, angle = 0): number {
    const isMine = GameUtil.isMyChair(this.chairId);
    // Without a point the heading is the offset itself, the one that follow turns into a node
    // angle of 0.
    const ownAngle = point ? headingTo(point) : ConstantVals.BULLETANGLOFFSET;
    const heading = isMine ? ownAngle : angle;
    this.isFired = true;
    // Another player's drill only flies here and reports nothing.
    this.isTestingHits = isMine;
    this.mover.setBoundaryCallBack(() => this.bounce());
    this.mover.startReflect(heading, SPEED);
    this.mover.setAngle();
    this.timer.startTimer(this.overTime);
    playSound('drill');
    return heading;
  }

  private follow({ point, chairId }: { point: Point; chairId: number }): void {
    if (chairId === this.chairId && !this.isFired) this.node.angle = headingTo(point) - ConstantVals.BULLETANGLOFFSET;
  }

  private bounce(): void {
    events.emit(ConstantVals.GAME_SCENE_SHAKE, true);
    playSound('clang');
  }

  private testHits(): void {
    const { chairId } = this;
    const touched: Fish[] = [];
    const strike = {
      chairId,
      bulletId: SPECIALBULLETID.drillingBit,
      bulletRadius: ConstantVals.BulletRadius[2],
      bulletCollisionType: BulletCollisionData.getCurrentType(chairId),
    };
    layers.fish()?.getFishHitTestList(touched, strike, this.node.position);
    const fresh = touched.filter(fish => !fish.isShowDrillingBitCircle);
    // ring raises the fish's flag before its first wait, so the next frame already leaves these
    // fish out.
    for (const fish of fresh) void this.ring(fish);
    if (fresh.length > 0) this.sendCatchCallBack?.(fresh);
  }

  /** A fish isn't reported again while its ring shows. */
  private async ring(fish: Fish): Promise<void> {
    const ring = Object.assign(this.rings.get(), { angle: this.node.angle, position: fish.getPostion() });
    fish.isShowDrillingBitCircle = true;
    this.ringed.add(fish);
    this.node.parent?.addChild(ring);
    await ring.children[0].component(Animation).perform();
    // From here on the fish may be reported once more if the drill still touches it.
    fish.isShowDrillingBitCircle = false;
    this.ringed.delete(fish);
    this.rings.put(ring);
  }

  private lightFuse(): void {
    this.p_animNode.play(animList.red);
    this.mover.stopRefreshAngle();
    this.mover.setSpeed(FUSE.slowing);
    this.spin = FUSE.spin;
  }

  private async explode(): Promise<void> {
    const { node } = this;
    // Getting the blast takes time, and update would go on reporting fish meanwhile.
    this.isTestingHits = false;
    this.mover.stopReflect();
    // The blast hangs beside the drill, not under it, so it stays visible when the drill is
    // switched off.
    const where = { parent: node.parent, at: node.position };
    const blast = await this.spawn('/fish/game/specialPlay/drillingBitFish/iceBullet_final_boom', where);
    if (blast) {
      node.active = false;
      events.emit(ConstantVals.GAME_SCENE_SHAKE);
      playSound('blast');
      await blast.children[0].component(Animation).perform();
      blast.destroy();
    }
    // Comes after the blast has played, or at once if there is none, and so decides when onDestroy
    // announces the end.
    node.destroy();
  }
}

/*
 * Runs a tiger from the bullet's start to a point past its target, and lets the player's own
 * tigers catch fish on the way. notifyWingTaigerPlay works out the course and waits for the piece,
 * runAnim enters an own tiger in _fishCollected, and update tests the fish layer at the place of
 * each entered tiger. The entry goes when the run ends, before the node returns to the pool.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, distance, events, Node, type Point } from '@game/engine';
import { BulletCollisionData } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';
import { baseOf, WingShow } from './WingShow';

const _bulletSpeed = 1000;
const OVERRUN = 300;

interface Hunt {
  bulletId: number;
  reported: Set<number>;
}

/** Gives the fish that are new to a tiger, and notes them as reported. */
function createHitTestCircle(touched: readonly Fish[], reported: Set<number>): Fish[] {
  // A tiger can touch the same fish over many frames: with 7 reported, a touch of 7 and 9 gives
  // only 9, and then 9 is noted too.
  const fresh = touched.filter(({ fishId }) => !reported.has(fishId));
  for (const { fishId } of fresh) reported.add(fishId);
  return fresh;
}

/** A tiger runs in the place of a bullet. The player's own reports each fish that it crosses, once. */
export class WingSkillTaigerView extends WingShow {
  p_taigerNode = bind(Node);

  private readonly _taigerPoll = this.poolOf('wingTaigerSkill', 10);
  /** The player's own tigers, each with its bullet and the fish that it has reported. */
  private readonly _fishCollected = new Map<Node, Hunt>();

  override onLoad(): void {
    events.on(WingCommonConfig.notifyWingTaigerPlay, this.notifyWingTaigerPlay, this);
  }

  async notifyWingTaigerPlay(
    chairId: number,
    start: Point,
    target: Point,
    angle: number,
    bulletId: number,
  ): Promise<void> {
    // Turns the picture's angle back into a direction by adding the offset. When the sum is 90
    // degrees, cos is 0 and sin is 1, so the end lies 300 further along y than the target.
    const radians = ((angle + ConstantVals.BULLETANGLOFFSET) * Math.PI) / 180;
    const end = { x: target.x + OVERRUN * Math.cos(radians), y: target.y + OVERRUN * Math.sin(radians) };
    // Copied before the wait, so a change to the caller's point while the piece loads doesn't move
    // the start.
    const from = { ...start };
    if (await this.init()) await this.runAnim(chairId, from, end, angle, bulletId);
  }

  override update(): void {
    const layer = this._fishCollected.size > 0 && layers.fish();
    if (!layer) return;
    const { chairId } = GameUtil.userInfo;
    const claws = {
      chairId,
      bulletRadius: ConstantVals.BulletRadius[2],
      bulletCollisionType: BulletCollisionData.getCurrentType(chairId),
    };
    for (const [tiger, { bulletId, reported }] of this._fishCollected) {
      const touched: Fish[] = [];
      layer.getFishHitTestList(touched, { ...claws, bulletId }, tiger.position);
      layer.pushCatch(
        bulletId,
        createHitTestCircle(touched, reported),
        chairId,
        ConstantVals.SPECIALBULLETTYPE.WingTaiger,
      );
    }
  }

  private runAnim(chairId: number, from: Point, end: Point, angle: number, bulletId: number): Promise<void> {
    this.sound('tiger');
    return this._taigerPoll.stage(this.p_taigerNode, from, async tiger => {
      tiger.angle = angle;
      if (GameUtil.isMyChair(chairId)) this._fishCollected.set(tiger, { bulletId, reported: new Set() });
      await tiger.perform(act.moveTo(distance(baseOf(chairId), end) / _bulletSpeed, end));
      this.endAnim(tiger);
    });
  }

  private endAnim(tiger: Node): void {
    // A node left in the map would go on catching for its old bullet after the pool lends it out
    // again. Another seat's tiger has no entry, and then this does nothing.
    this._fishCollected.delete(tiger);
  }
}

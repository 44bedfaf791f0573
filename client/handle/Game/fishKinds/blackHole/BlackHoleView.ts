/*
 * Runs a hole from its opening to its end. On each frame it collects the touching fish in `inside`
 * and sends newcomers to its middle. The timer calls pulse, which shakes the room and, on the
 * owner's client, hands `inside` to the callback. When the time is up, close freezes that list,
 * shrinks the fish that are left along with the hole, has them removed and destroys the node.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { BOSS_FISH, FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIALBULLETID } from '@game/common/ids';
import { act, type Action, Animation, bind, events } from '@game/engine';
import { BulletCollisionData } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';

const SWALLOW = act.scaleTo(0.3, 0.01);
const CLOSE = act.scaleTo(0.5, 0.01);

/** Bosses, the Jade Emperor too, have rules of their own, and the server would keep one that a hole had swallowed. */
const isTooHeavy = ({ fishType, follower }: Fish) =>
  BOSS_FISH.has(fishType) || fishType === FISHNAMETYPE.YUDI || !follower?.enabled;

/** A path may be an action too, and a stopped one rests the node's actions. */
function seize({ node }: Fish, action: Action): void {
  node.stopAllActions();
  node.resumeAllActions();
  node.run(action);
}

/** Pulls in the fish around it, shakes the room each second, and swallows them when its time is up. */
export class BlackHoleView extends ResourceKeepComponent {
  p_shakeAnim = bind(Animation);
  p_bomAnim = bind(Animation);
  blackHoleLife = 5;
  chairId = 0;
  sendCatchCallBack: ((inside: Fish[]) => void) | null = null;

  private isChecking = true;
  private inside: Fish[] = [];

  override start(): void {
    const timer = this.node.addComponent(TimerUtile);
    timer.secondCallBack = () => this.pulse();
    timer.timeOverCallBack = () => void this.close();
    // The life is read once here, so it has to be set before start; the opener does so in its
    // setup.
    timer.startTimer(this.blackHoleLife);
  }

  override update(): void {
    if (!this.isChecking) return;
    const { chairId, node } = this;
    const touched: Fish[] = [];
    const bulletRadius = ConstantVals.BulletRadius[FISHNAMETYPE.BLACKHOLE];
    const bulletCollisionType = BulletCollisionData.getCurrentType(chairId);
    layers
      .fish()
      ?.getFishHitTestList(
        touched,
        { bulletId: SPECIALBULLETID.blackHole, bulletRadius, bulletCollisionType, chairId },
        node.position,
      );
    // The list is built anew on each frame, so a fish that no longer touches the hole drops out of
    // the next claim.
    this.inside = touched.filter(fish => !isTooHeavy(fish));
    for (const fish of this.inside) {
      if (!fish.follower || fish.follower.isStop) continue;
      // The mark also keeps the next frame from starting the one-second pull over again.
      fish.follower.isStop = true;
      seize(fish, act.moveTo(1, node.position));
    }
  }

  private pulse(): void {
    this.p_shakeAnim.play();
    this.p_bomAnim.play();
    events.emit(ConstantVals.GAME_SCENE_SHAKE, { blackHole: true });
    if (GameUtil.isMyChair(this.chairId) && this.inside.length > 0) this.sendCatchCallBack?.(this.inside);
  }

  private async close(): Promise<void> {
    // Otherwise update would go on replacing the list and seizing fish while the hole shrinks.
    this.isChecking = false;
    for (const fish of this.inside.filter(({ isValid, isDie }) => isValid && !isDie)) {
      const remove = act.call(() => events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: fish.fishId }));
      // The fish are through in 0.3 seconds and the hole in 0.5, so the removals go out before the
      // hole is destroyed.
      seize(fish, act.sequence(SWALLOW, remove));
    }
    await this.node.perform(CLOSE);
    this.node.destroy();
  }
}

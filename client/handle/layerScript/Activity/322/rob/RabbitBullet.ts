/*
 * Flies a pooled bullet leg by leg: setData places it, and run moves it to the next edge and calls
 * itself on arrival. The fields lastStart and radian carry the state between legs, so setData
 * comes before run.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getBulletTargetPoint } from '@game/client/util/math/border';
import { hdToAngle } from '@game/client/util/math/geometry';
import { MyNodePoolComponent } from '@game/client/util/MyNodePool/MyNodePoolComponent';
import { act, DESIGN, distance, type Point } from '@game/engine';

/** A bullet that bounces off the screen's edges until it touches the rabbit. */
export class RabbitBullet extends MyNodePoolComponent {
  speed = 1000;
  radius = 14;
  /** Clockwise from the right. */
  radian = 0.3;
  lastStart: Point = { x: 100, y: 100 };
  bulletId = -1;

  setData(shot: Pick<RabbitBullet, 'bulletId' | 'radian' | 'lastStart'>): void {
    Object.assign(this, shot);
    this.node.position = shot.lastStart;
  }

  /** Flies one leg, and then the next. */
  run(): void {
    const from = this.lastStart;
    // The array hands a value back: getBulletTargetPoint replaces its element with the angle after
    // the bounce, which the next leg uses.
    const reflected = [this.radian];
    this.node.stopAllActions();
    this.node.angle = -(hdToAngle(this.radian) + ConstantVals.BULLETANGLOFFSET);
    this.lastStart = getBulletTargetPoint(from, this.radian, reflected, DESIGN.width, DESIGN.height, 0);
    [this.radian] = reflected;
    // Dividing by the speed keeps it equal on legs of different length: 500 units at 1000 take
    // half a second.
    const leg = act.moveTo(distance(from, this.lastStart) / this.speed, this.lastStart);
    this.node.run(
      act.sequence(
        leg,
        act.call(() => this.run()),
      ),
    );
  }
}

import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { isStray } from '@game/client/util/views/strayTaps';
import { bind, clock, events, Label, type Point, touch } from '@game/engine';

/** Asks the player to aim the drill. */
export class drillingBitFishStartTips extends ResourceKeepComponent {
  p_timeLb = bind(Label);

  private readonly cameAt = clock.elapsed();
  /** Whether a touch aims the drill. A finger that was on the sea before, or taps on, is still meant for the fish. */
  private isAiming = false;

  override update(): void {
    this.isAiming ||= touch.isFree && !isStray(this.cameAt);
  }

  /** Gives the point that the player touches, or nothing when the time is up. Never resolves once the tips are gone. */
  awaitAim(seconds: number): Promise<Point | undefined> {
    return new Promise(resolve => {
      const timer = this.node.addComponent(TimerUtile);
      timer.secondCallBack = left => (this.p_timeLb.string = `${left}m`);
      timer.timeOverCallBack = () => resolve(undefined);
      timer.startTimer(seconds);
      this.p_timeLb.string = String(seconds);
      events.on(
        ConstantVals.CONTINUOUSFIRE,
        order => this.isAiming && order?.x && resolve({ x: order.x, y: order.y ?? 0 }),
        this,
      );
    });
  }
}

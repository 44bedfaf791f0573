/*
 * Runs a countdown from the seconds that leftSecondsOf gives for the subclass's type, and writes
 * what timeText makes of the rest to the label. At the end it destroys nothing itself: it emits
 * ACTIVITYICON_TIMEDOWN with the type, and the listeners for that type remove the icon's node.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label, Node } from '@game/engine';
import { leftSecondsOf } from './leftSecondsOf';

/** On an activity's icon: counts down to its end, and then has the icon taken away. */
export abstract class TimedIcon extends ResourceKeepComponent {
  p_time = bind(Label);
  p_zhezhao = bind(Node);

  protected abstract readonly _actType: number;

  set ActTime(seconds: number) {
    this.p_time.string = this.timeText(seconds);
  }

  protected abstract timeText(seconds: number): string;

  override onLoad(): void {
    const seconds = leftSecondsOf(this._actType);
    const timer = this.node.addComponent(TimerUtile);
    timer.secondCallBack = left => (this.ActTime = left);
    timer.timeOverCallBack = () => events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, this._actType);
    timer.startTimer(seconds);
    // Shows the starting value at once, without relying on a callback from the timer.
    this.ActTime = seconds;
    this.p_zhezhao.active = true;
  }
}

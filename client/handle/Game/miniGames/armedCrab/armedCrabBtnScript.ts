/*
 * Serves both badges with one script: p_isRight chooses between a fixed multiple and a countdown
 * with its bonus seconds. eneryMultiple and leftTime must be set before the node is added, because
 * onLoad reads them once. The countdown is for show; the badge goes when the own seat's time-over
 * event comes, and extra time from the server restarts the clock.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type ArmedCrabAddTimeResp, buildProto, CmdCode } from '@game/common/proto';
import { Animation, bind, events, Label } from '@game/engine';
import { playSound } from '../playSound';

/** In the badges' font, "m" reads 秒. */
const secondsText = (seconds: number) => `${Math.max(0, Math.floor(seconds))}m`;

/** A badge on one of the cannon's buttons: the multiple on the left, the time on the right. */
export class armedCrabBtnScript extends WebsocketComponent {
  p_multiple = bind(Label);
  p_time = bind(Label);
  p_addTime = bind(Label);
  p_addTimeAnim = bind(Animation);
  timer = bind(TimerUtile);
  p_isRight = 0;
  /** Milliseconds. */
  leftTime = 0;
  eneryMultiple = '';

  override onLoad(): void {
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chair => GameUtil.isMyChair(chair) && this.node.destroy(), this);
    if (this.p_isRight) this.beginTime();
    else this.p_multiple.string = `*${this.eneryMultiple}b`;
  }

  override onDestroy(): void {
    events.emit(ConstantVals.JUMP_MODULEGUIDE, false);
  }

  /** At zero nothing ends: the server ends the time. */
  private beginTime(): void {
    this.listen(CmdCode.ARMED_CRAB_CATCH_TIME_FISH, buildProto.ArmedCrabAddTimeResp, this.addTime);
    // Rounds down: 12500 ms gives +12m.
    this.p_addTime.string = `+${secondsText(this.leftTime / 1000)}`;
    this.timer.secondCallBack = left => (this.p_time.string = secondsText(left));
    this.timer.timeOverCallBack = () => (this.p_time.string = secondsText(0));
    this.timer.startTimerAndRunCall(Math.floor(this.leftTime / 1000));
    // Lifts the ban that armedCrabScript set before the wheel came, so the seat can fire once the
    // clock runs.
    GameUtil.specialPlayerBanFire(false);
    this.sendGameMsg(CmdCode.ARMED_CRAB_DRAW);
  }

  private addTime({ chairId, addTimeMillis, leftTimeMillis }: ArmedCrabAddTimeResp): void {
    if (!GameUtil.isMyChair(chairId)) return;
    this.p_addTime.string = `+${secondsText(addTimeMillis / 1000)}`;
    // The server's remaining time replaces the clock's own instead of being added to it, which
    // also corrects any drift.
    this.timer.startTimerAndRunCall(leftTimeMillis / 1000);
    this.p_addTimeAnim.play();
    playSound('moreTime');
  }
}

/*
 * Counts the seconds left for betting down to zero and then announces the end of betting.
 * Half-second checks take the measured time off the count, so it catches up after a long gap
 * between checks. A full state from the server ends the countdown early, without that
 * announcement.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { bind, Component, events, Label } from '@game/engine';
import { type BetStart, RaceEvent } from '../events';

const CHECK_SECONDS = 0.5;
const WARNING_SECONDS = 5;

/** Counts the betting down, and closes it. */
export class MatchFishBetTimeLeftView extends Component {
  /** Its parent is the count-down's panel. */
  p_time = bind(Label);

  private _time = 0;
  private readonly stopwatch = new Stopwatch();

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_STARTBET, this.begin, this);
    events.on(RaceEvent.NOTIFY_AWARDPOOLWAR, isRunning => GameUtil.visibleOpacityNode(this.node, !isRunning), this);
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, this.end, this);
  }

  private begin({ betEndAt, now }: BetStart): void {
    // Rounds to about the nearest second: 12,600 ms gives floor(13.09) = 13, and 12,400 ms gives
    // floor(12.89) = 12.
    this.setTime(Math.floor((betEndAt - now) / 1000 + 0.49));
    this.p_time.node.parent!.active = true;
    this.stopwatch.restart();
    this.schedule(this.check, CHECK_SECONDS);
  }

  private end(): void {
    this.unscheduleAll();
    this.p_time.node.parent!.active = false;
    GameUtil.visibleOpacityNode(this.node, true);
  }

  private setTime(seconds: number): void {
    this._time = Math.max(0, seconds);
    this.p_time.string = `${this._time}`;
  }

  private check(): void {
    const passed = this.stopwatch.lap();
    if (passed === 0) return;
    // A lap above zero costs at least one second; one of 3.7 costs 3.
    this.setTime(this._time - Math.max(1, Math.floor(passed)));
    if (this._time === 0) this.closeBetting();
    else if (this._time <= WARNING_SECONDS) MusicManger.playEffectById(Effect.LTGAMESYBETTIMETIPS);
  }

  private closeBetting(): void {
    // Must come first: end cancels whatever is scheduled here, and would take the delayed start
    // light with it.
    this.end();
    events.emit(RaceEvent.NOTIFY_STOPBET);
    this.scheduleOnce(() => events.emit(RaceEvent.NOTIFY_STARTLIGHT), 0.1);
  }
}

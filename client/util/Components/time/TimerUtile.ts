import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { appState, clock } from '@game/engine';

interface Threshold {
  time: number;
  func: (leftSeconds: number) => void;
}

/** How often the timer looks at the clock, so that each second shows on time, also when a hidden page returns. */
export const GLANCE_SECONDS = 0.1;

/** Counts seconds down to zero by the clock, which runs on while the page is hidden and no tick comes. */
export class TimerUtile extends ResourceKeepComponent {
  leftTime = 0;
  secondCallBack: ((leftSeconds: number, passedSeconds: number) => void) | null = null;
  timeOverCallBack: (() => void) | null = null;
  /** For a play of the player's own skill: the count rests while the page is hidden, so that looking away costs nothing. */
  waitsForPlayer = false;

  private countedAt = 0;
  private isPaused = false;
  private thresholds: Threshold[] = [];

  override onLoad(): void {
    appState.on('hide', () => this.waitsForPlayer && this.pasuseTimer(), this);
    appState.on('show', () => this.waitsForPlayer && this.goOn(), this);
  }

  startTimer(seconds: number, interval = GLANCE_SECONDS): void {
    this.resetLeftTime(seconds);
    this.schedule(this.timer, interval);
  }

  startTimerAndRunCall(seconds: number): void {
    this.startTimer(seconds);
    this.report(0);
  }

  stopTimer(): void {
    this.unschedule(this.timer);
  }

  /** The clock runs on: to freeze the count, call `resetLeftTime` before `resumeTimer`. */
  pasuseTimer(): void {
    this.isPaused = true;
  }

  resumeTimer(): void {
    this.isPaused = false;
  }

  resetLeftTime(seconds: number): void {
    this.countedAt = clock.elapsed();
    this.leftTime = seconds;
  }

  addLeftTime(seconds: number): void {
    this.leftTime += seconds;
  }

  /** Calls once, as soon as no more than `time` seconds are left. */
  pushLeftTimeCallBack(time: number, func: Threshold['func']): void {
    this.thresholds.push({ time, func });
  }

  /** One step of the count. */
  setLeftTime(): void {
    if (this.isPaused) return;
    this.countPassedSeconds();
    this.passThresholds();
    if (this.leftTime > 0) return;
    this.leftTime = 0;
    // The timer stops first, so that the callback can start the next count.
    this.stopTimer();
    this.timeOverCallBack?.();
  }

  private goOn(): void {
    this.resetLeftTime(this.leftTime);
    this.resumeTimer();
  }

  private timer(): void {
    this.setLeftTime();
  }

  private countPassedSeconds(): void {
    const passed = Math.floor((clock.elapsed() - this.countedAt) / 1000);
    if (passed < 1) return;
    // The rest of a second counts with the next.
    this.countedAt += passed * 1000;
    // A player who comes back late has missed the end, and must be shown it.
    this.leftTime = Math.max(0, this.leftTime - passed);
    this.report(passed);
  }

  private report(passed: number): void {
    if (this.leftTime > -1) this.secondCallBack?.(this.leftTime, passed);
  }

  private passThresholds(): void {
    const due = this.thresholds.filter(({ time }) => time >= this.leftTime);
    this.thresholds = this.thresholds.filter(threshold => !due.includes(threshold));
    for (const { func } of due.toReversed()) func(this.leftTime);
  }
}

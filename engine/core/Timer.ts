/*
 * Counts milliseconds of `clock.elapsed` for one callback of a component and calls it once the
 * wait is over. `tick` answers whether the run list keeps the timer, and `fire` starts the count
 * again with the interval as the next wait.
 */
import { clock } from './clock';
import { LONGEST_FRAME_SECONDS, type Runner } from './frame';
import { guard } from './log';

export type TimerCallback = (seconds: number) => unknown;

export interface TimerOwner {
  readonly component: object;
  readonly running: boolean;
  unschedule(callback: TimerCallback): void;
}

/** A component's timer. It counts on the clock, so a count-down that reads the clock never finds it early. */
export class Timer implements Runner {
  cancelled = false;

  private readonly bornInFrame = clock.frame;
  private seenAt = clock.elapsed();
  private elapsedMs = 0;

  constructor(
    private readonly owner: TimerOwner,
    private readonly callback: TimerCallback,
    private readonly intervalMs: number,
    private callsLeft: number,
    private waitMs: number,
  ) {}

  tick(): boolean {
    if (this.cancelled) return false;
    const now = clock.elapsed();
    const passed = Math.min(now - this.seenAt, LONGEST_FRAME_SECONDS * 1000);
    // Moves on even while the owner stands still, so a pause isn't counted once it runs again.
    this.seenAt = now;
    if (!this.owner.running || clock.frame === this.bornInFrame) return true;
    this.elapsedMs += passed;
    // A NaN wait turns into 0 here; compared with NaN itself, the timer would never fire.
    if (this.elapsedMs >= (this.waitMs || 0)) this.fire();
    return !this.cancelled;
  }

  private fire(): void {
    const seconds = this.elapsedMs / 1000;
    this.elapsedMs = 0;
    this.waitMs = this.intervalMs;
    if (--this.callsLeft <= 0) this.owner.unschedule(this.callback);
    guard(this.owner, this.callback, this.owner.component, [seconds]);
  }
}

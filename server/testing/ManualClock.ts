/*
 * Keeps a time that stands still until `advance` moves it, which runs the timers that fall due on
 * the way, earliest first.
 */
import type { Clock, Timer } from '../core/environment';

/** Time that passes only when a test says so. */
export class ManualClock implements Clock {
  private time = Date.UTC(2026, 0, 5, 4);
  private readonly timers = new Set<{ at: number; callback: () => void }>();

  get pending(): number {
    return this.timers.size;
  }

  now(): number {
    return this.time;
  }

  setTimeout(callback: () => void, ms: number): Timer {
    const timer = { at: this.time + ms, callback };
    this.timers.add(timer);
    return { cancel: () => this.timers.delete(timer) };
  }

  advance(ms: number): void {
    const end = this.time + ms;
    // The next timer is looked up after each callback, so one that a callback sets within the span
    // still runs, at its own time.
    for (let timer = this.nextDue(end); timer; timer = this.nextDue(end)) {
      this.timers.delete(timer);
      this.time = timer.at;
      timer.callback();
    }
    this.time = end;
  }

  private nextDue(by: number) {
    return [...this.timers].filter(timer => timer.at <= by).sort((a, b) => a.at - b.at)[0];
  }
}

import type { Clock, Timer } from './environment';

/** A clock that a scenario can put forward. Timers aren't affected: they wait for time that really passes. */
export class LeapingClock implements Clock {
  aheadMs = 0;

  constructor(private readonly source: Clock) {}

  now(): number {
    return this.source.now() + this.aheadMs;
  }

  setTimeout(callback: () => void, ms: number): Timer {
    return this.source.setTimeout(callback, ms);
  }

  leap(ms: number): void {
    this.aheadMs += ms;
  }
}

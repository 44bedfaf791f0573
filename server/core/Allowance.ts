import type { Clock } from './environment';

export interface Limit {
  atOnce: number;
  perSecond: number;
}

/** How often something may be done: so many times at once, and then at a steady pace. */
export class Allowance {
  private left: number;
  private countedAt: number;

  constructor(
    private readonly clock: Clock,
    private readonly limit: Limit,
  ) {
    this.left = limit.atOnce;
    this.countedAt = clock.now();
  }

  /** Uses one up. Returns false if there is none. */
  take(): boolean {
    const { atOnce, perSecond } = this.limit;
    const now = this.clock.now();
    this.left = Math.min(atOnce, this.left + (Math.max(0, now - this.countedAt) / 1000) * perSecond);
    this.countedAt = now;
    if (this.left < 1) return false;
    this.left--;
    return true;
  }
}

import type { Clock } from './environment';

/** How often something may be done: so many at once, and then at a steady pace. */
export class Allowance {
  private left: number;
  private countedAt: number;

  constructor(
    private readonly clock: Clock,
    private readonly limit: { atOnce: number; perSecond: number },
  ) {
    this.left = limit.atOnce;
    this.countedAt = clock.now();
  }

  get isSpent(): boolean {
    const { atOnce, perSecond } = this.limit;
    const now = this.clock.now();
    this.left = Math.min(atOnce, this.left + (Math.max(0, now - this.countedAt) / 1000) * perSecond);
    this.countedAt = now;
    return this.left < 1;
  }

  /** Uses one up, if there is one. */
  take(): boolean {
    if (this.isSpent) return false;
    this.left--;
    return true;
  }
}

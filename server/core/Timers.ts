import type { Clock, Log, Timer } from './environment';

/** Timers that end together with their owner. An error in one is logged, and the others run on. */
export class Timers {
  private readonly running = new Set<Timer>();

  constructor(private readonly world: { clock: Clock; log: Log }) {}

  after(ms: number, callback: () => void): Timer {
    const timer = this.world.clock.setTimeout(() => {
      this.running.delete(timer);
      try {
        callback();
      } catch (error) {
        this.world.log.error('A timer failed', error);
      }
    }, ms);
    this.running.add(timer);
    return {
      cancel: () => {
        this.running.delete(timer);
        timer.cancel();
      },
    };
  }

  /** Calls back again and again until `cancelAll`. */
  every(ms: number, callback: () => void): void {
    this.after(ms, () => {
      this.every(ms, callback);
      callback();
    });
  }

  cancelAll(): void {
    for (const timer of this.running) timer.cancel();
    this.running.clear();
  }
}

import { guard } from './log';

export interface TimerHandle {
  cancel(): void;
}

interface FreeTimer {
  /** In the time of `clock.elapsed`. */
  due: number;
  every: number | null;
  run: () => unknown;
}

/** Where time comes from: the machine, or a test's hand. */
export interface TimeSource {
  /** Wall time in milliseconds. */
  now(): number;
  /** Asks for a call of `clock.runDueTimer` at that time; replaces the request before. */
  wakeAt(time: number): void;
}

/** Turns NaN into 1 as well, which at the head of the queue would hold up every timer behind it. */
const atLeastOne = (ms: number) => (ms > 1 ? ms : 1);

/** Wall time, frame counts and the free timers, which belong to no node and go on while the page is hidden. */
class Clock {
  /** Display frames so far. */
  frame = 0;
  source: TimeSource = { now: Date.now, wakeAt() {} };

  /** Sorted by due time, then by order of setting. */
  private readonly timers: FreeTimer[] = [];
  private lastNow = -Infinity;
  /** By how much the device's clock has been set back in all. */
  private setBackMs = 0;
  private frameWaits: { frame: number; resolve: () => void }[] = [];

  /** Whole milliseconds since 1970. */
  now(): number {
    return Math.floor(this.source.now());
  }

  /**
   * Milliseconds for whatever takes or lasts a while. They follow wall time, so the device's sleep counts too, but never
   * go back: a device's clock that is set back would hold up everything that waits.
   */
  elapsed(): number {
    const now = this.now();
    if (now < this.lastNow) this.setBackMs += this.lastNow - now;
    this.lastNow = now;
    return now + this.setBackMs;
  }

  setTimeout(run: () => unknown, ms = 0): TimerHandle {
    return this.start({ due: this.elapsed() + atLeastOne(ms), every: null, run });
  }

  /** Calls that were missed are not made up for. */
  setInterval(run: () => unknown, ms: number): TimerHandle {
    const every = atLeastOne(ms);
    return this.start({ due: this.elapsed() + every, every, run });
  }

  sleep(ms: number): Promise<void> {
    return new Promise(resolve => this.setTimeout(resolve, ms));
  }

  /** Resolves after that many display frames, at least one. */
  frames(count = 1): Promise<void> {
    return new Promise(resolve => this.frameWaits.push({ frame: this.frame + count, resolve }));
  }

  get timerCount(): number {
    return this.timers.length;
  }

  /** The wall time at which the first timer is due. */
  get nextDue(): number {
    return this.timers.length > 0 ? this.timers[0].due - this.elapsed() + this.now() : Infinity;
  }

  /** For the code that drives the clock: runs the first timer if it is due, and answers whether it was. */
  runDueTimer(): boolean {
    const now = this.elapsed();
    const isDue = this.timers.length > 0 && this.timers[0].due <= now;
    if (isDue) this.fire(this.timers.shift()!, now);
    if (this.timers.length > 0) this.source.wakeAt(this.nextDue);
    return isDue;
  }

  /** Called by the frame loop. */
  countFrame(): void {
    this.frame++;
    if (this.frameWaits.length === 0) return;
    for (const wait of this.frameWaits) if (wait.frame <= this.frame) wait.resolve();
    this.frameWaits = this.frameWaits.filter(wait => wait.frame > this.frame);
  }

  private start(timer: FreeTimer): TimerHandle {
    this.insert(timer);
    if (this.timers[0] === timer) this.source.wakeAt(this.nextDue);
    return { cancel: () => this.remove(timer) };
  }

  private fire(timer: FreeTimer, now: number): void {
    if (timer.every !== null) {
      timer.due = timer.due + timer.every > now ? timer.due + timer.every : now + timer.every;
      this.insert(timer);
    }
    guard('a free timer', timer.run);
  }

  private insert(timer: FreeTimer): void {
    this.timers.splice(this.timers.findLastIndex(other => other.due <= timer.due) + 1, 0, timer);
  }

  private remove(timer: FreeTimer): void {
    const index = this.timers.indexOf(timer);
    if (index >= 0) this.timers.splice(index, 1);
  }
}

export const clock = new Clock();

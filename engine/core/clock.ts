import { guard } from './log';

export interface TimerHandle {
  cancel(): void;
}

interface FreeTimer {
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
  private frameWaits: { frame: number; resolve: () => void }[] = [];

  /** Whole milliseconds since 1970. */
  now(): number {
    return Math.floor(this.source.now());
  }

  setTimeout(run: () => unknown, ms = 0): TimerHandle {
    return this.start({ due: this.timerNow() + atLeastOne(ms), every: null, run });
  }

  /** Calls that were missed are not made up for. */
  setInterval(run: () => unknown, ms: number): TimerHandle {
    const every = atLeastOne(ms);
    return this.start({ due: this.timerNow() + every, every, run });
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

  get nextDue(): number {
    return this.timers[0]?.due ?? Infinity;
  }

  /** For whoever drives the clock: runs the first timer if it is due, and answers whether it was. */
  runDueTimer(): boolean {
    const now = this.timerNow();
    const isDue = this.nextDue <= now;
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

  /** When the device's clock has been set back, the timers go back with it: they would all stand still for that long. */
  private timerNow(): number {
    const now = this.now();
    if (now < this.lastNow) for (const timer of this.timers) timer.due -= this.lastNow - now;
    return (this.lastNow = now);
  }

  private start(timer: FreeTimer): TimerHandle {
    this.insert(timer);
    if (this.timers[0] === timer) this.source.wakeAt(timer.due);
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

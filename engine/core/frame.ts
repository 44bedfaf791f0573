import { clock } from './clock';
import { guard, report } from './log';

/** Something that has work in every frame for a while. */
export interface Runner {
  /** Answers whether to be called again. */
  tick(dt: number): boolean;
}

/** What moves by fewer units in a second may step in every second frame: nobody sees it. */
export const UNSEEN_SPEED = 90;

/** A slow runner rests no longer than this, so it has its turn in each frame where few are drawn. */
const LONGEST_REST_SECONDS = 1 / 50;

/** Runners in order of arrival. One that joins during a pass has its first turn in the next. */
class RunList {
  private readonly runners: Runner[] = [];
  private readonly slow: Runner[] = [];
  /** For how long the slow runners have rested. */
  private seconds = 0;

  /** The slow runners have their turn in the even frames or in the odd ones, so that two lists share the work. */
  constructor(private readonly turn: 0 | 1 = 0) {}

  get size(): number {
    return this.runners.length + this.slow.length;
  }

  /** A slow runner is called in every second frame, with the time since the last call. */
  add(runner: Runner, isSlow = false): void {
    (isSlow ? this.slow : this.runners).push(runner);
  }

  run(dt: number): void {
    pass(this.runners, dt);
    this.seconds += dt;
    if (clock.frame % 2 !== this.turn && this.seconds < LONGEST_REST_SECONDS) return;
    pass(this.slow, this.seconds);
    this.seconds = 0;
  }
}

function pass(runners: Runner[], dt: number): void {
  const count = runners.length;
  let kept = 0;
  for (let i = 0; i < runners.length; i++) if (i >= count || tick(runners[i], dt)) runners[kept++] = runners[i];
  runners.length = kept;
}

function tick(runner: Runner, dt: number): boolean {
  try {
    return runner.tick(dt);
  } catch (error) {
    report(runner, error);
    return false;
  }
}

/** Jobs that run once, however often they were asked for. One that is asked for during the pass runs in it. */
class JobQueue {
  private readonly jobs = new Set<() => unknown>();

  constructor(private readonly name: string) {}

  add(job: () => unknown): void {
    this.jobs.add(job);
  }

  run(): void {
    if (this.jobs.size === 0) return;
    for (const job of this.jobs) {
      this.jobs.delete(job);
      guard(this.name, job);
    }
  }
}

/** The phases of a frame, in their order. */
export const phases = {
  start: new JobQueue('a start step'),
  update: new RunList(),
  timers: new RunList(),
  actions: new RunList(),
  animations: new RunList(1),
  layout: new JobQueue('a layout'),
  sweep: new JobQueue('the sweep'),
};

/** No frame counts for more than this, whatever held the page up. */
export const LONGEST_FRAME_SECONDS = 0.5;

/** Sums of frame times miss a round duration by a hair. */
export const SLACK = 1e-9;

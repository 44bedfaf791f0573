import { guard, report } from './log';

/** Something that has work in every frame for a while. */
export interface Runner {
  /** Answers whether to be called again. */
  tick(dt: number): boolean;
}

/** Runners in order of arrival. One that joins during a pass has its first turn in the next. */
class RunList {
  private readonly runners: Runner[] = [];

  get size(): number {
    return this.runners.length;
  }

  add(runner: Runner): void {
    this.runners.push(runner);
  }

  run(dt: number): void {
    const { runners } = this;
    const count = runners.length;
    let kept = 0;
    for (let i = 0; i < runners.length; i++) if (i >= count || tick(runners[i], dt)) runners[kept++] = runners[i];
    runners.length = kept;
  }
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
  animations: new RunList(),
  layout: new JobQueue('a layout'),
  sweep: new JobQueue('the sweep'),
};

/** No frame counts for more than this, whatever held the page up. */
export const LONGEST_FRAME_SECONDS = 0.5;

/** Sums of frame times miss a round duration by a hair. */
export const SLACK = 1e-9;

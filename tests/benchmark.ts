import type { Display } from '@game/engine/browser/Display';

/** One row of the table that `npm run bench` prints. */
export interface Finding {
  what: string;
  value: number;
  /** '×' for a ratio to a yardstick that was measured in the same run, else what is counted. */
  unit: string;
  /** The most that we want it to be. Missing it is shown and fails nothing. */
  aim?: number;
}

/** What a `*.bench.ts(x)` file exports as `measure`. It runs in Node.js. */
export type Benchmark = () => Finding[] | Promise<Finding[]>;

/** What a `*.browser.bench.ts(x)` file exports as `measure`. It runs in Chromium, on the developers' page. */
export type BrowserBenchmark = (display: Display) => Finding[] | Promise<Finding[]>;

const ROUNDS = 21;
const WARM_UP_ROUNDS = 4;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];

/**
 * The milliseconds of work in one job. The clock also counts the waits of a busy machine, and the processor's time the
 * threads that help; the lesser of the two is nearer the truth.
 */
export async function timeWork(job: () => Promise<unknown>): Promise<number> {
  const [start, before] = [performance.now(), process.cpuUsage()];
  await job();
  const { user, system } = process.cpuUsage(before);
  return Math.min(performance.now() - start, (user + system) / 1000);
}

/**
 * Milliseconds per call of each job: the median of several rounds. The jobs take turns, so that a busy machine slows
 * them all alike and their ratios hold.
 */
export function timeSideBySide(jobs: (() => void)[], callsPerRound = 100, beforeRound?: () => void): number[] {
  const times = jobs.map((): number[] => []);
  for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
    jobs.forEach((job, index) => {
      beforeRound?.();
      const start = performance.now();
      for (let call = 0; call < callsPerRound; call++) job();
      if (round >= 0) times[index].push((performance.now() - start) / callsPerRound);
    });
  }
  return times.map(median);
}

/** `timeSideBySide` for jobs that draw. Each round waits until the last is drawn, or it would pay for that backlog. */
export function timeFramesSideBySide({ renderer: { gl } }: Display, frames: (() => void)[]): number[] {
  const pixel = new Uint8Array(4);
  return timeSideBySide(frames, 30, () => gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel));
}

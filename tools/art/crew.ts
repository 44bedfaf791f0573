import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { messageOf, PROJECT_ROOT } from './files';

const JOBS_PER_WORKER = 3;

type Worker = 'renderWorker' | 'sheetWorker';

/**
 * Has processes do the jobs, as many as there are cores and the last job first: native code may abort its process, and
 * the threads of a single one don't fill the machine. `order` makes what the worker is sent.
 */
export async function shareOut<Job>(
  worker: Worker,
  jobs: readonly Job[],
  order: (job: Job) => object,
  onDone: (job: Job, problem?: string) => void,
): Promise<void> {
  const queue = [...jobs];
  async function work(): Promise<void> {
    const helper = new Helper(worker);
    for (let job = queue.pop(); job; job = queue.pop()) {
      try {
        await helper.do(order(job));
        onDone(job);
      } catch (error) {
        onDone(job, messageOf(error));
      }
    }
    helper.close();
  }
  const count = Math.min(availableParallelism(), Math.ceil(jobs.length / JOBS_PER_WORKER));
  await Promise.all(Array.from({ length: count }, work));
}

/** The worker's side. */
export function takeOrders<Order>(work: (order: Order) => unknown): void {
  process.on('message', async (order: Order) => {
    try {
      await work(order);
      process.send?.({});
    } catch (error) {
      process.send?.({ error: messageOf(error) });
    }
  });
}

/** A process that does one job at a time. If it aborts, the next job gets a new one. */
class Helper {
  private process?: ChildProcess;

  constructor(private readonly worker: Worker) {}

  do(order: object): Promise<void> {
    this.process ??= fork(fileURLToPath(new URL(`./${this.worker}.ts`, import.meta.url)), {
      cwd: PROJECT_ROOT,
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
    });
    const worker = this.process.removeAllListeners('message').removeAllListeners('exit');
    return new Promise((resolve, reject) => {
      worker.on('message', ({ error }: { error?: string }) => (error ? reject(new Error(error)) : resolve()));
      worker.on('exit', () => {
        this.process = undefined;
        reject(new Error('the renderer crashed; does a layer lie far outside the picture?'));
      });
      worker.send(order);
    });
  }

  close(): void {
    this.process?.removeAllListeners('exit').kill();
  }
}

import type { Sound } from '../audio/AudioOutput';

export type Samples = Float32Array<ArrayBuffer>;

/** Has a worker compute samples, one sound after another, so that a new one never costs a frame. */
export class Synthesiser {
  /** Seconds of sound that it has yet to compute. */
  backlog = 0;

  private worker?: Worker;
  private readonly orders: ((samples?: Samples) => void)[] = [];

  constructor(private readonly startWorker: () => Worker) {}

  /** Answers nothing if the worker fails, as when its script doesn't arrive: no scene may wait for a sound for ever. */
  async compute({ path, score: { seconds } }: Sound): Promise<Samples | undefined> {
    this.backlog += seconds;
    const samples = await new Promise<Samples | undefined>(resolve => {
      this.orders.push(resolve);
      (this.worker ??= this.start()).postMessage(path);
    });
    this.backlog -= seconds;
    return samples;
  }

  private start(): Worker {
    const worker = this.startWorker();
    worker.onmessage = ({ data }) => this.orders.shift()?.(data);
    worker.onerror = () => this.giveUp(worker);
    return worker;
  }

  /** The next sound starts a new worker. */
  private giveUp(worker: Worker): void {
    worker.terminate();
    this.worker = undefined;
    for (const answer of this.orders.splice(0)) answer();
  }
}

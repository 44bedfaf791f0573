import type { Sound } from '../audio/AudioOutput';
import { SAMPLE_RATE } from '../audio/Score';

/** So few samples that copying them never costs a frame. */
const SLICE = 2 ** 16;

type Samples = Float32Array<ArrayBuffer>;

/** Has a worker compute samples, one sound after another, so that a new one never costs a frame. */
export class Synthesiser {
  /** Seconds of sound that it has yet to compute. */
  backlog = 0;

  private worker?: Worker;
  private readonly orders: ((samples?: Samples) => void)[] = [];

  constructor(private readonly startWorker: () => Worker) {}

  /** Answers nothing if the worker fails, as when its script doesn't arrive: no scene may wait for a sound for ever. */
  async compute({ path, score: { seconds } }: Sound): Promise<AudioBuffer | undefined> {
    this.backlog += seconds;
    const samples = await new Promise<Samples | undefined>(resolve => {
      this.orders.push(resolve);
      (this.worker ??= this.start()).postMessage(path);
    });
    this.backlog -= seconds;
    if (!samples) return;
    const buffer = new AudioBuffer({ length: samples.length, sampleRate: SAMPLE_RATE });
    for (let start = 0; start < samples.length; start += SLICE) {
      if (start > 0) await new Promise(resolve => setTimeout(resolve));
      buffer.copyToChannel(samples.subarray(start, start + SLICE), 0, start);
    }
    return buffer;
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

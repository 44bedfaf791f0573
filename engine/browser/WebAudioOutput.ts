import type { AudioOutput, PlayOptions, Sound } from '../audio/AudioOutput';
import { SampleStore } from '../audio/SampleStore';
import { SAMPLE_RATE, type ScoreHead } from '../audio/Score';
import { appState } from '../core/events';
import { Mixer } from './Mixer';
import { type Samples, Synthesiser } from './Synthesiser';

const GESTURES = ['pointerup', 'touchend', 'keydown'];
/** The same effect again within this time would only be louder. */
const SAME_MOMENT_SECONDS = 0.03;
/** 45 megabytes. */
const MOST_SAMPLES = 45e6 / Float32Array.BYTES_PER_ELEMENT;
/** So few samples that copying them never costs a frame. */
const SLICE = 2 ** 16;

/** Plays through Web Audio. */
export class WebAudioOutput implements AudioOutput {
  /** Two, so that no effect waits for a tune. */
  private readonly synthesisers: readonly Synthesiser[];
  /** An effect is copied when it is first played: a room loads a hundred, and many are never heard. */
  private readonly samples = new SampleStore<AudioBuffer | Samples>(MOST_SAMPLES);
  private readonly lastStarts = new Map<ScoreHead, number>();
  /** Browsers stay silent until the first touch; the track that is wanted by then waits here. */
  private heldBack?: () => void;
  private mixer?: Mixer;

  /** The worker is sent a sound's path and answers its samples. */
  constructor(startWorker: () => Worker) {
    this.synthesisers = [new Synthesiser(startWorker), new Synthesiser(startWorker)];
    let context: AudioContext | undefined;
    const wake = () => void (context ??= this.switchOn()).resume();
    for (const gesture of GESTURES) addEventListener(gesture, wake, { capture: true });
    appState.on('hide', () => context?.suspend());
    appState.on('show', () => context?.resume());
  }

  async prepare(sound: Sound): Promise<void> {
    const [first, second] = this.synthesisers;
    const lessBusy = second.backlog < first.backlog ? second : first;
    const samples = await lessBusy.compute(sound);
    if (samples) this.samples.set(sound.score, sound.score.loops ? await copyBySlices(samples) : samples);
  }

  forget(score: ScoreHead): void {
    this.samples.delete(score);
  }

  play(sound: Sound, options: PlayOptions): () => void {
    const { score } = sound;
    let stop: (() => void) | undefined;
    let isWanted = true;
    const start = async () => {
      // A tune that was let go is computed again.
      if (score.loops && !this.samples.get(score)) await this.prepare(sound);
      if (isWanted) stop = this.start(score, options);
    };
    if (this.mixer) void start();
    else if (options.loop) this.heldBack = start;
    return () => {
      isWanted = false;
      if (this.heldBack === start) this.heldBack = undefined;
      stop?.();
    };
  }

  private switchOn(): AudioContext {
    const context = new AudioContext();
    this.mixer = new Mixer(context);
    this.heldBack?.();
    return context;
  }

  private start(score: ScoreHead, options: PlayOptions): (() => void) | undefined {
    const samples = this.samples.get(score);
    if (!samples || !this.mixer) return;
    if (!options.loop && !this.admitsEffect(score, this.mixer.context)) return;
    const buffer = samples instanceof AudioBuffer ? samples : copy(samples);
    if (buffer !== samples) this.samples.set(score, buffer);
    return this.mixer.play(score, buffer, options);
  }

  /** Effects are dropped while nothing can be heard: they would all burst out later. */
  private admitsEffect(score: ScoreHead, { state, currentTime }: BaseAudioContext): boolean {
    const sinceLast = currentTime - (this.lastStarts.get(score) ?? -Infinity);
    if (state !== 'running' || sinceLast < SAME_MOMENT_SECONDS) return false;
    this.lastStarts.set(score, currentTime);
    return true;
  }
}

const bufferFor = ({ length }: Samples) => new AudioBuffer({ length, sampleRate: SAMPLE_RATE });

function copy(samples: Samples): AudioBuffer {
  const buffer = bufferFor(samples);
  buffer.copyToChannel(samples, 0);
  return buffer;
}

async function copyBySlices(samples: Samples): Promise<AudioBuffer> {
  const buffer = bufferFor(samples);
  for (let start = 0; start < samples.length; start += SLICE) {
    if (start > 0) await new Promise(resolve => setTimeout(resolve));
    buffer.copyToChannel(samples.subarray(start, start + SLICE), 0, start);
  }
  return buffer;
}

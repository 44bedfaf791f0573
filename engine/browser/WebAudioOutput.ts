import type { AudioOutput, PlayOptions, Sound } from '../audio/AudioOutput';
import type { Score } from '../audio/Score';
import { SAMPLE_RATE } from '../audio/synthesise';
import { appState } from '../core/events';

const GESTURES = ['pointerup', 'touchend', 'keydown'];
const FADE_SECONDS = 0.03;
/** The compressor makes up for what it takes, and would end just at full scale. */
const HEADROOM = 0.8;
/** The same effect again within this time would only be louder. */
const SAME_MOMENT_SECONDS = 0.03;

/** Plays through Web Audio. Samples are computed in a worker, so that a new tune never costs a frame. */
export class WebAudioOutput implements AudioOutput {
  private readonly synthesiser = new Worker(new URL('./synthesiser.worker.ts', import.meta.url), { type: 'module' });
  private readonly orders: ((samples: Float32Array<ArrayBuffer>) => void)[] = [];
  private readonly buffers = new Map<Score, AudioBuffer>();
  private readonly lastStarts = new Map<Score, number>();
  /** Browsers stay silent until the first touch; the track that is wanted by then waits here. */
  private heldBack?: () => void;
  private speaker?: AudioNode;

  constructor() {
    this.synthesiser.onmessage = ({ data }) => this.orders.shift()?.(data);
    let context: AudioContext | undefined;
    const wake = () => void (context ??= this.switchOn()).resume();
    for (const gesture of GESTURES) addEventListener(gesture, wake, { capture: true });
    appState.on('hide', () => context?.suspend());
    appState.on('show', () => context?.resume());
  }

  async prepare(score: Score): Promise<void> {
    const samples = await new Promise<Float32Array<ArrayBuffer>>(resolve => {
      this.orders.push(resolve);
      this.synthesiser.postMessage(score);
    });
    const buffer = new AudioBuffer({ length: samples.length, sampleRate: SAMPLE_RATE });
    buffer.copyToChannel(samples, 0);
    this.buffers.set(score, buffer);
  }

  forget(score: Score): void {
    this.buffers.delete(score);
  }

  play({ score }: Sound, options: PlayOptions): () => void {
    let stop: (() => void) | undefined;
    const start = () => (stop = this.start(score, options));
    if (this.speaker) start();
    else if (options.loop) this.heldBack = start;
    return () => {
      if (this.heldBack === start) this.heldBack = undefined;
      stop?.();
    };
  }

  private switchOn(): AudioContext {
    const context = new AudioContext();
    // Many effects at once are pressed together rather than clipped.
    this.speaker = new DynamicsCompressorNode(context, { threshold: -6, knee: 6, ratio: 16, attack: 0.002 });
    this.speaker.connect(new GainNode(context, { gain: HEADROOM })).connect(context.destination);
    this.heldBack?.();
    return context;
  }

  private start(score: Score, { loop, offset }: PlayOptions): (() => void) | undefined {
    if (!this.speaker) return;
    const { context } = this.speaker;
    if (!loop && !this.admitsEffect(score, context)) return;
    const source = new AudioBufferSourceNode(context, { buffer: this.buffers.get(score), loop });
    const fader = new GainNode(context);
    source.connect(fader).connect(this.speaker);
    source.onended = () => fader.disconnect();
    source.start(0, offset);
    return () => {
      fader.gain.setTargetAtTime(0, context.currentTime, FADE_SECONDS);
      source.stop(context.currentTime + FADE_SECONDS * 6);
    };
  }

  /** Effects are dropped while nothing can be heard: they would all burst out later. */
  private admitsEffect(score: Score, { state, currentTime }: BaseAudioContext): boolean {
    const sinceLast = currentTime - (this.lastStarts.get(score) ?? -Infinity);
    if (state !== 'running' || sinceLast < SAME_MOMENT_SECONDS) return false;
    this.lastStarts.set(score, currentTime);
    return true;
  }
}

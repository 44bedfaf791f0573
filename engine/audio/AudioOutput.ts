import type { ScoreHead } from './Score';

export interface Sound {
  readonly path: string;
  readonly score: ScoreHead;
}

export interface PlayOptions {
  loop: boolean;
  /** Seconds into the sound. */
  offset: number;
  /** A factor on the sound's own pitch. */
  pitch?: number;
}

/** What makes sound heard. It keeps no time: lengths and ends are counted on the engine's clock. */
export interface AudioOutput {
  prepare(sound: Sound): Promise<void>;
  forget(score: ScoreHead): void;
  /** Returns the function that stops it. */
  play(sound: Sound, options: PlayOptions): () => void;
}

export const silence: AudioOutput = { prepare: () => Promise.resolve(), forget() {}, play: () => () => {} };

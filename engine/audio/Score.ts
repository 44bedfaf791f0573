/** Samples in a second of every sound. */
export const SAMPLE_RATE = 32_000;

/** One sine of an instrument: its multiple of the note's pitch, its strength, and how fast it dies away per second. */
export type Overtone = readonly [ratio: number, gain: number, decay: number];

/** A colour of sound: some sines, a band of noise, or both. */
export interface Instrument {
  readonly overtones?: readonly Overtone[];
  /** `width` runs from 0.1 (a whistle) to 1.4 (a rush). The band lies at `ratio` times the note's pitch, or at it. */
  readonly noise?: { readonly gain: number; readonly decay: number; readonly width: number; readonly ratio?: number };
  /** Seconds to swell at the start of a note, and to fade at its end. */
  readonly attack: number;
  readonly release: number;
  /** `depth` is a fraction of the pitch. */
  readonly vibrato?: { readonly hz: number; readonly depth: number };
}

export interface Note {
  readonly instrument: Instrument;
  readonly at: number;
  readonly seconds: number;
  readonly hz: number;
  /** The pitch that the note has glided to at its end. */
  readonly toHz?: number;
  readonly gain: number;
}

/** What one has to know of a sound to play its samples. */
export interface ScoreHead {
  /** What rings beyond this length wraps round to the start, so a tune loops without a seam. */
  readonly seconds: number;
  /** LUFS on a phone's speaker: of its loudest moment or, if it loops, of the whole. */
  readonly loudness: number;
  readonly loops?: boolean;
  /** How much of it rings in the cave that all effects share. */
  readonly reverb?: number;
  /** How far the pitch of each play may lie from the next, as a fraction: what is heard all the time would tire. */
  readonly variety?: number;
}

/** A sound as plain data, from which its samples are computed. */
export interface Score extends ScoreHead {
  readonly notes: readonly Note[];
}

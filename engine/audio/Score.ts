/** One sine of an instrument: its multiple of the note's pitch, its strength, and how fast it dies away per second. */
export type Overtone = readonly [ratio: number, gain: number, decay: number];

/** A colour of sound: some sines, a band of noise around the note's pitch, or both. */
export interface Instrument {
  readonly overtones?: readonly Overtone[];
  /** `width` runs from 0.1 (a whistle) to 1.4 (a rush). */
  readonly noise?: { readonly gain: number; readonly decay: number; readonly width: number };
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

/** A sound as plain data, from which its samples are computed. */
export interface Score {
  readonly notes: readonly Note[];
  /** What rings beyond this length wraps round to the start, so a tune loops without a seam. */
  readonly seconds: number;
  /** The loudest sample, from 0 to 1. */
  readonly peak: number;
  readonly echo?: { readonly seconds: number; readonly gain: number };
}

export const ECHO_REPEATS = 3;

/** Seconds that an echo rings on after the last note. */
export const echoTail = (echo: Score['echo']): number => (echo ? echo.seconds * ECHO_REPEATS : 0);

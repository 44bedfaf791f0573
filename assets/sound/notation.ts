import type { Instrument, Note } from '@game/engine';

/** Semitones above the key note of the degrees 1 to 7. */
const DEGREES = [0, 2, 4, 5, 7, 9, 11];
const MIDDLE_C_HZ = 261.63;
/** A struck note rings on after its step; a held one ends with it. */
const RING_SECONDS = 0.55;

export interface Phrasing {
  /** Seconds that one sign lasts. */
  step: number;
  /** Semitones from middle C to the key note. */
  key?: number;
  gain?: number;
  at?: number;
}

/** The pitch of a sign such as `5`, `1'` (an octave up) or `6,` (an octave down). */
export function pitchOf(sign: string, key = 0): number {
  const [, degree, up, down] = /^([1-7])('*)(,*)$/.exec(sign) ?? [];
  if (!degree) throw new Error(`"${sign}" is not a note: write 1 to 7, with ' or , for other octaves`);
  return MIDDLE_C_HZ * 2 ** ((key + DEGREES[Number(degree) - 1]) / 12 + up.length - down.length);
}

export const signsOf = (text: string): string[] => text.split(/[\s|]+/).filter(Boolean);

/** Reads numbered notation: a sign per step, `-` holds the note before it, `.` rests, `|` only helps the eye. */
export function phrase(instrument: Instrument, text: string, { step, key, gain = 1, at = 0 }: Phrasing): Note[] {
  const signs = signsOf(text);
  const ring = instrument.vibrato ? 0 : RING_SECONDS;
  return signs.flatMap((sign, index) => {
    if (sign === '-' || sign === '.') return [];
    let steps = 1;
    while (signs[index + steps] === '-') steps++;
    return { instrument, at: at + index * step, seconds: steps * step + ring, hz: pitchOf(sign, key), gain };
  });
}

/** One note that slides from one pitch to another. */
export function glide(instrument: Instrument, hz: number, toHz: number, seconds: number, gain = 1): Note[] {
  return [{ instrument, at: 0, seconds, hz, toHz, gain }];
}

/** The same notes, later. */
export function after(seconds: number, notes: readonly Note[]): Note[] {
  return notes.map(note => ({ ...note, at: note.at + seconds }));
}

/** Notes made `count` times, each `step` seconds after the last. */
export function repeat(count: number, step: number, make: (index: number) => readonly Note[]): Note[] {
  return Array.from({ length: count }, (_, index) => after(index * step, make(index))).flat();
}

/** Picks from a list in an order that sounds like chance. */
export const scatter = <T>(choices: readonly T[], index: number): T =>
  choices[(index * index + index * 2) % choices.length];

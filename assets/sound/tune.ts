import type { Instrument, Note, Score } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, repeat, signsOf } from './notation';

const STEPS_PER_BAR = 8;
const MUSIC_PEAK = 0.22;

/** Chords that stay within the five-note scale, by their root: the root, then three notes to break. */
const CHORDS: Record<string, readonly string[]> = {
  1: ['1,', '5,', '1', '3'],
  2: ['2,', '6,', '2', '5'],
  3: ['3,', '6,', '3', '5'],
  4: ['4,,', '6,', '1', '3'],
  5: ['5,,', '5,', '2', '5'],
  6: ['6,,', '6,', '1', '3'],
};

/** One bar of accompaniment. Digits pick a note of the bar's chord; in `drums`, D is a drum, w a block, s a shaker. */
const GROOVES = {
  drift: { bass: '0 - - - - - . .', broken: '1 2 3 2 . 3 2 .', drums: '. . s . . . s .' },
  island: { bass: '0 - . 0 1 - 0 .', broken: '. 2 . 3 . 2 3 .', drums: 'D s w s D s w s' },
  festive: { bass: '0 . 1 . 0 . 1 .', broken: '. 2 . 3 . 2 . 3', drums: 'D . w w D . w s' },
  battle: { bass: '0 0 . 0 0 . 0 1', broken: '1 2 1 3 1 2 3 2', drums: 'D s D w D s D D' },
};

const DRUMS: Record<string, Note[]> = {
  D: glide(on.drum, 130, 55, 0.25, 0.5),
  w: glide(on.wood, 820, 780, 0.08, 0.13),
  s: glide(on.shaker, 4200, 4200, 0.08, 0.2),
};

export interface Tune {
  /** Beats per minute; a bar has four beats of two steps. */
  tempo: number;
  /** Semitones from middle C to the key note. */
  key: number;
  groove: keyof typeof GROOVES;
  /** The melody is played once by each of these in turn. */
  leads: readonly Instrument[];
  /** A root for each bar. */
  chords: string;
  melody: string;
}

/** Arranges a melody and its chords as a loop with bass, broken chords, a soft bed and drums. */
export function tune({ tempo, key, groove, leads, chords, melody }: Tune): Score {
  const step = 30 / tempo;
  const roots = signsOf(chords);
  if (signsOf(melody).length !== roots.length * STEPS_PER_BAR) {
    throw new Error(`The melody "${melody.slice(0, 24)}…" doesn't fill ${roots.length} bars of ${STEPS_PER_BAR} steps`);
  }
  const verseSeconds = roots.length * STEPS_PER_BAR * step;
  const backing = repeat(roots.length, STEPS_PER_BAR * step, bar => accompany(CHORDS[roots[bar]], groove, step, key));
  const notes = repeat(leads.length, verseSeconds, verse => [
    ...backing,
    ...phrase(leads[verse], melody, { step, key, gain: leads[verse].vibrato ? 0.3 : 0.5 }),
  ]);
  return { notes, seconds: verseSeconds * leads.length, peak: MUSIC_PEAK, echo: { seconds: step * 1.5, gain: 0.2 } };
}

function accompany(chord: readonly string[], groove: Tune['groove'], step: number, key: number): Note[] {
  const { bass, broken, drums } = GROOVES[groove];
  const spell = (pattern: string) => pattern.replace(/\d/g, digit => chord[Number(digit)]);
  return [
    ...phrase(on.bass, spell(bass), { step, key, gain: 0.24 }),
    ...phrase(on.marimba, spell(broken), { step, key, gain: 0.15 }),
    ...chord.slice(2).flatMap(sign => phrase(on.pad, sign, { step: step * (STEPS_PER_BAR + 1), key, gain: 0.06 })),
    ...signsOf(drums).flatMap((sign, index) => after(index * step, DRUMS[sign] ?? [])),
  ];
}

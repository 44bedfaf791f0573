import type { Instrument, Note, Score } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, pitchOf, repeat, signsOf } from './notation';

const STEPS_PER_BAR = 8;
const MUSIC_LUFS = -25;
const OCTAVE = 12;
/** How much each step of a bar weighs. */
const ACCENTS = [1, 0.74, 0.86, 0.78, 0.95, 0.74, 0.88, 0.8];

/** Chords that stay within the five-note scale, by their root: the root, then three notes to break. */
const CHORDS: Record<string, readonly string[]> = {
  1: ['1,', '5,', '1', '3'],
  2: ['2,', '6,', '2', '5'],
  3: ['3,', '6,', '3', '5'],
  4: ['4,,', '6,', '1', '3'],
  5: ['5,,', '5,', '2', '5'],
  6: ['6,,', '6,', '1', '3'],
};

/**
 * One bar of accompaniment. Digits pick a note of the bar's chord; the drums' signs stand below, and `fill` leads from
 * one verse to the next. `swing` delays every second step by that part of it.
 */
const GROOVES = {
  drift: {
    bass: '0 - - - 1 - 0 -',
    broken: '1 2 3 2 1 3 2 3',
    drums: 'd . s . t s s .',
    fill: 'd . s t . t T c',
    swing: 0,
  },
  island: {
    bass: '0 - . 0 1 - 0 1',
    broken: '. 2 3 . 2 3 . 3',
    drums: 'D s w s c s w s',
    fill: 'D s w c T t c c',
    swing: 0.16,
  },
  festive: {
    bass: '0 . 1 . 0 . 1 1',
    broken: '. 2 . 3 . 2 . 3',
    drums: 'D s c s D t c t',
    fill: 'D t T t D T D C',
    swing: 0.06,
  },
  battle: {
    bass: '0 0 . 0 0 . 0 1',
    broken: '1 2 1 3 1 2 3 2',
    drums: 'D s t D c s T t',
    fill: 'D t T D T t D D',
    swing: 0,
  },
};

const drum = (hz: number, gain: number) => [
  ...glide(on.drum, hz, hz * 0.45, 0.25, gain * 0.5),
  ...glide(on.slap, hz * 3, hz * 2, 0.16, gain),
];
const DRUMS: Record<string, Note[]> = {
  D: drum(130, 0.8),
  d: drum(130, 0.4),
  T: drum(210, 0.65),
  t: drum(230, 0.34),
  w: glide(on.wood, 1240, 1180, 0.08, 0.4),
  c: [...glide(on.puff, 2600, 2000, 0.1, 1.6), ...glide(on.droplet, 330, 210, 0.08, 0.3)],
  s: glide(on.shaker, 8600, 8600, 0.09, 5.6),
  C: glide(on.cymbal, 7400, 6600, 0.6, 1.6),
};

type Layer = 'strings' | 'broken' | 'bass' | 'drums' | 'double' | 'second' | 'echo';

/** How loud each layer is in a verse. */
const DRESSES: Record<'calm' | 'light' | 'full', Record<Layer, number>> = {
  /** Without drums: the melody over chords, and its echo. */
  calm: { strings: 0.11, broken: 0.15, bass: 0.2, drums: 0, double: 0.18, second: 0, echo: 0.28 },
  light: { strings: 0.05, broken: 0.12, bass: 0.26, drums: 0.75, double: 0.2, second: 0, echo: 0 },
  full: { strings: 0.06, broken: 0.1, bass: 0.3, drums: 1, double: 0.27, second: 0.36, echo: 0 },
};

interface Part {
  /** A root for each bar. */
  chords: string;
  melody: string;
}

export interface Tune<Name extends string = string> {
  /** Beats per minute; a bar has four beats of two steps. */
  tempo: number;
  /** Semitones from middle C to the key note: 0, 5 or 7, which agree with the effects. */
  key: number;
  groove: keyof typeof GROOVES;
  parts: Readonly<Record<Name, Part>>;
  /** The verses: a part, who leads, and what plays along. */
  form: readonly (readonly [part: NoInfer<Name>, lead: Instrument, dress: keyof typeof DRESSES])[];
}

/** Arranges melodies and their chords as a loop with bass, broken chords, a soft bed and drums. */
export function tune<Name extends string>({ tempo, key, groove, parts, form }: Tune<Name>): Score {
  const step = 30 / tempo;
  const lengthOf = (verses: typeof form) =>
    verses.reduce((sum, [part]) => sum + signsOf(parts[part].chords).length * STEPS_PER_BAR * step, 0);
  return {
    /** Thousands, so they are written only when the tune is wanted. */
    get notes() {
      return form.flatMap(([part, lead, dress], verse) =>
        after(
          lengthOf(form.slice(0, verse)),
          new Verse(parts[part], lead, DRESSES[dress], GROOVES[groove], step, key).notes,
        ),
      );
    },
    seconds: lengthOf(form),
    loudness: MUSIC_LUFS,
    loops: true,
  };
}

class Verse {
  private readonly bars: (readonly string[])[];

  constructor(
    private readonly part: Part,
    private readonly lead: Instrument,
    private readonly dress: Record<Layer, number>,
    private readonly groove: (typeof GROOVES)[keyof typeof GROOVES],
    private readonly step: number,
    private readonly key: number,
  ) {
    this.bars = signsOf(part.chords).map(root => CHORDS[root]);
    if (signsOf(part.melody).length === this.bars.length * STEPS_PER_BAR) return;
    const melody = `${part.melody.slice(0, 24)}…`;
    throw new Error(`The melody "${melody}" doesn't fill ${this.bars.length} bars of ${STEPS_PER_BAR} steps`);
  }

  get notes(): Note[] {
    const accompaniment = repeat(this.bars.length, STEPS_PER_BAR * this.step, bar => this.accompany(bar));
    return this.perform([...this.sing(), ...accompaniment].filter(note => note.gain > 0));
  }

  private sing(): Note[] {
    const { step, key, dress, lead } = this;
    const voice = phrase(lead, this.part.melody, { step, key, gain: lead.vibrato ? 0.34 : 0.5 });
    return [
      ...voice,
      ...phrase(on.bell, this.part.melody, { step, key: key + OCTAVE, gain: dress.double }),
      ...after(step * 3, louder(voice, dress.echo)),
      ...louder(voice, dress.second).map(note => ({ ...note, hz: this.below(note) })),
    ];
  }

  /** The nearest note of the chord that makes a good second voice: a third below the melody or lower. */
  private below({ at, hz }: Note): number {
    const [, ...chord] = this.bars[Math.floor(at / this.step / STEPS_PER_BAR + 0.01)];
    const notes = chord.flatMap(sign => [0, 1, 2].map(octave => pitchOf(sign, this.key + octave * OCTAVE)));
    return Math.max(...notes.filter(note => note < hz / 1.18), Math.min(...notes));
  }

  private accompany(bar: number): Note[] {
    const { step, key, dress, groove } = this;
    const chord = this.bars[bar];
    const spell = (pattern: string) => pattern.replace(/\d/g, digit => chord[Number(digit)]);
    const hits = signsOf(bar === this.bars.length - 1 ? groove.fill : groove.drums);
    const bed = { step: step * (STEPS_PER_BAR + 1), key: key + OCTAVE, gain: dress.strings };
    return [
      ...phrase(on.bass, spell(groove.bass), { step, key, gain: dress.bass }),
      ...phrase(on.zither, spell(groove.broken), { step, key: key + OCTAVE, gain: dress.broken }),
      ...chord.slice(2).flatMap(sign => phrase(on.strings, sign, bed)),
      ...hits.flatMap((sign, index) => after(index * step, louder(DRUMS[sign] ?? [], dress.drums))),
    ];
  }

  /** Nobody plays like a clock: some beats weigh more than others, and each note falls a little late in its own way. */
  private perform(notes: readonly Note[]): Note[] {
    return notes.map((note, index) => {
      const place = Math.round(note.at / this.step);
      const chance = (index * 0.618) % 1;
      return {
        ...note,
        at: note.at + chance * 0.012 + (place % 2) * this.groove.swing * this.step,
        gain: note.gain * ACCENTS[place % STEPS_PER_BAR] * (0.9 + 0.2 * chance),
      };
    });
  }
}

const louder = (notes: readonly Note[], times: number) => notes.map(note => ({ ...note, gain: note.gain * times }));

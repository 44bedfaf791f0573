import type { Instrument, Note, Score } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, pitchOf, repeat, signsOf } from './notation';

const STEPS_PER_BAR = 8;
const MUSIC_LUFS = -25;
const OCTAVE = 12;
/** It runs through every verse that has drums. */
const SHAKER = glide(on.shaker, 8800, 8800, 0.09, 2.2);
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
 * Accompaniments of one or more bars, which take turns. Digits pick a note of the bar's chord; the drums' signs stand
 * below, and `fill` leads from one verse to the next. `swing` delays every second step by that part of it.
 */
const GROOVES = {
  drift: {
    bass: '0 - - - 1 - 0 - | 0 - - 0 1 - - -',
    broken: '1 2 3 2 1 3 2 3 | 1 3 2 3 1 2 3 2',
    drums: 'd . . . t . . . | d . . w t . . w',
    fill: 'd . w t . t T c',
    swing: 0,
  },
  island: {
    bass: '0 - . 0 1 - 0 1 | 0 - . 0 1 0 . 1',
    broken: '. 2 3 . 2 3 . 3 | . 3 2 . 3 . 2 3',
    drums: 'D . w . c . w . | D . w D c . . w',
    fill: 'D . w c T t c c',
    swing: 0.16,
  },
  festive: {
    bass: '0 . 1 . 0 . 1 1 | 0 . 1 0 . 0 1 .',
    broken: '. 2 . 3 . 2 . 3 | . 3 2 3 . 3 . 2',
    drums: 'D . c . D t c t | D . c t D D c .',
    fill: 'D t T t D T D C',
    swing: 0.06,
  },
  battle: {
    bass: '0 0 . 0 0 . 0 1 | 0 0 . 0 1 0 0 1',
    broken: '1 2 1 3 1 2 3 2 | 1 3 1 2 1 3 2 3',
    drums: 'D . t D c . T t | D . D t c t T .',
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
  C: glide(on.cymbal, 7400, 6600, 0.6, 1.6),
};

type Layer = 'strings' | 'broken' | 'bass' | 'drums' | 'double' | 'second' | 'echo';

/** How loud each layer is in a verse. */
const DRESSES: Record<'calm' | 'light' | 'full', Record<Layer, number>> = {
  /** Without drums: the melody over chords, and its echo. */
  calm: { strings: 0.13, broken: 0.18, bass: 0.24, drums: 0, double: 0.18, second: 0, echo: 0.28 },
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
    const last = (this.bars.length - 0.5) * STEPS_PER_BAR * this.step;
    // A soloist may be late; a drum and its slap must not part.
    return [
      ...this.perform([...this.sing(), ...after(last, this.sweep())], 0.014),
      ...this.perform([...this.open(), ...accompaniment], 0.003),
    ];
  }

  /** The zither runs up to the next verse. */
  private sweep(): Note[] {
    const gain = this.dress.broken * 0.8;
    return phrase(on.zither, "1 2 3 5 6 1' 2' 3'", { step: this.step / 2, key: this.key + OCTAVE, gain });
  }

  /** A cymbal marks the beginning. */
  private open(): Note[] {
    return louder(DRUMS.C, this.dress.drums / 2);
  }

  private sing(): Note[] {
    const { step, key, dress, lead } = this;
    const voice = phrase(lead, this.part.melody, { step, key, gain: lead.vibrato ? 0.34 : 0.44 });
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
    const spell = (pattern: string) =>
      turnOf(pattern, bar)
        .map(sign => chord[Number(sign)] ?? sign)
        .join(' ');
    const hits = turnOf(bar === this.bars.length - 1 ? groove.fill : groove.drums, bar);
    const bed = { step: step * (STEPS_PER_BAR + 1), key: key + OCTAVE, gain: dress.strings };
    return [
      ...phrase(on.bass, spell(groove.bass), { step, key, gain: dress.bass }),
      ...phrase(on.zither, spell(groove.broken), { step, key: key + OCTAVE, gain: dress.broken }),
      ...chord.slice(2).flatMap(sign => phrase(on.strings, sign, bed)),
      ...hits.flatMap((sign, index) => after(index * step, louder([...SHAKER, ...(DRUMS[sign] ?? [])], dress.drums))),
    ];
  }

  /** Nobody plays like a clock: some beats weigh more than others, and each note falls a little late in its own way. */
  private perform(notes: readonly Note[], lateness: number): Note[] {
    const heard = notes.filter(note => note.gain > 0);
    return heard.map((note, index) => {
      const place = Math.round(note.at / this.step);
      const chance = (index * 0.618) % 1;
      return {
        ...note,
        at: note.at + chance * lateness + (place % 2) * this.groove.swing * this.step,
        gain: note.gain * ACCENTS[place % STEPS_PER_BAR] * (0.9 + 0.2 * chance),
      };
    });
  }
}

/** The signs of a bar, where patterns of several bars take turns. */
function turnOf(pattern: string, bar: number): string[] {
  const signs = signsOf(pattern);
  const start = (bar * STEPS_PER_BAR) % signs.length;
  return signs.slice(start, start + STEPS_PER_BAR);
}

const louder = (notes: readonly Note[], times: number) => notes.map(note => ({ ...note, gain: note.gain * times }));

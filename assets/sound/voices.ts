import type { Instrument, Note } from '@game/engine';
import * as on from './instruments';
import { after, glide, phrase, scatter } from './notation';

/** The frequencies at which mouth and throat ring. */
const VOWELS = {
  a: [850, 1250, 2800],
  o: [520, 900, 2600],
  e: [480, 1900, 2600],
  i: [320, 2300, 3100],
  u: [360, 760, 2400],
};
type Vowel = keyof typeof VOWELS;

/** How high a voice speaks, and how small its throat is. */
const VOICES = {
  giant: { key: -13, size: 0.8 },
  man: { key: -9, size: 0.95 },
  boy: { key: 0, size: 1.15 },
  girl: { key: 7, size: 1.3 },
};

const HIGHEST_OVERTONE_HZ = 5200;
const FAINTEST = 0.03;

function ringOf(hz: number, vowel: Vowel, size: number): number {
  const rings = VOWELS[vowel].map((place, index) => {
    const off = (hz - place * size) / (90 + place * 0.1);
    return [1, 0.7, 0.35][index] / (1 + off * off);
  });
  return Math.max(0.004, ...rings);
}

/** A throat that goes from one vowel to another while it sings a note: each overtone swells or fades to its new place. */
function throat(hz: number, seconds: number, [from, to]: readonly Vowel[], size: number): Instrument {
  return {
    get overtones() {
      const count = Math.min(28, Math.floor(HIGHEST_OVERTONE_HZ / hz));
      return Array.from({ length: count }, (_, index) => index + 1).flatMap(ratio => {
        const [start, end] = [from, to].map(vowel => ringOf(hz * ratio, vowel, size));
        return Math.max(start, end) > FAINTEST ? [[ratio, start, Math.log(start / end) / seconds] as const] : [];
      });
    },
    attack: 0.018,
    release: 0.05,
    vibrato: { hz: 6, depth: 0.012 },
  };
}

const SYLLABLES: Record<'glad' | 'sad', readonly (readonly [consonant: keyof typeof CONSONANTS, ...Vowel[]])[]> = {
  glad: [
    ['h', 'a', 'a'],
    ['w', 'u', 'a'],
    ['y', 'i', 'a'],
    ['t', 'a', 'i'],
    ['b', 'o', 'e'],
  ],
  sad: [
    ['b', 'a', 'u'],
    ['w', 'o', 'o'],
    ['h', 'a', 'o'],
    ['t', 'e', 'u'],
    ['y', 'i', 'o'],
  ],
};

const CONSONANTS = {
  b: glide(on.droplet, 480, 760, 0.04, 0.5),
  h: glide(on.breath, 1900, 1500, 0.07, 0.22),
  t: glide(on.puff, 4600, 3600, 0.035, 1.1),
  w: [],
  y: [],
};

/** Speech without words: a syllable for each note, rising when glad and falling when not. */
export function babble(voice: keyof typeof VOICES, mood: 'glad' | 'sad', text: string): Note[] {
  const { key, size } = VOICES[voice];
  return phrase(on.brass, text, { step: 0.12, key, gain: 0.4 }).flatMap((note, index) => {
    const [consonant, ...vowels] = scatter(SYLLABLES[mood], index + text.length);
    const { seconds } = note;
    return [
      ...after(note.at, CONSONANTS[consonant]),
      ...after(note.at, glide(on.breath, 3200 * size, 2600 * size, seconds, 0.06)),
      {
        ...note,
        instrument: throat(note.hz, seconds, vowels, size),
        seconds,
        toHz: note.hz * (mood === 'glad' ? 1.14 : 0.84),
      },
    ];
  });
}

/** A beast's rough throat, which opens as it roars, over its breath. */
export function roar(hz: number, seconds = 1): Note[] {
  const rough = { attack: 0.06, release: 0.35, vibrato: { hz: 31, depth: 0.035 } };
  const jaws = (pitch: number) => ({ ...throat(pitch, seconds, ['u', 'a'], 0.75), ...rough });
  return [
    ...glide(jaws(hz), hz * 1.25, hz * 0.7, seconds, 0.5),
    ...glide(jaws(hz * 1.07), hz * 1.36, hz * 0.74, seconds * 0.95, 0.35),
    ...glide(on.breath, 1100, 600, seconds, 0.35),
    ...after(seconds * 0.1, glide(on.wind, 2800, 1300, seconds * 0.8, 0.12)),
  ];
}

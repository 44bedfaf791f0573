/*
 * Writes the long, looping music as numbered notation and turns each piece into a score with
 * `tune`. A piece has named parts, each a melody over a row of chord roots, and its form puts them
 * in order as verses, with a lead instrument and a dress for each. The length of the loop is
 * reckoned as soon as the module loads, but the notes are written anew whenever `notes` is read
 * from the score. Only then is a melody checked against its chords, so a miscounted bar throws at
 * that moment and not on loading.
 */
import { bell, brass, flute, marimba, steelDrum, strings, zither } from './instruments';
import { tune } from './tune';

/**
 * Each chord root stands for a bar of eight signs, so a part with eight roots needs 64 signs,
 * holds and rests included; the strokes `|` don't count. Roots go from 1 to 6, since `CHORDS` has
 * no entry for 7, and the melodies keep to 1, 2, 3, 5 and 6. Verses share their parts: a change to
 * `sails` is heard twice in a loop. In gamebg1 a sign lasts 30 / 92 = 0.326 seconds, a verse of 64
 * signs about 20.9 and the five verses about 104.
 */
export const sounds = {
  gamebg1: tune({
    tempo: 92,
    key: 5,
    groove: 'drift',
    parts: {
      dawn: {
        chords: '1 6 4 5 1 6 2 5',
        melody: `3 - 5 - 6 5 3 - | 1' - 6 - 5 6 3 - | 6 - 1' - 6 5 3 5 | 2 - - - . . 1 2 |
                 3 - 5 - 6 5 3 - | 1' - 2' 1' 6 - - - | 2' - 1' 6 5 - 3 2 | 5 - - - - - 5 6`,
      },
      sails: {
        chords: '4 5 3 6 4 2 5 1',
        melody: `6 - 1' - 3' - 2' 1' | 2' - - - 5 - 6 1' | 6 - 5 - 3 - 5 - | 6 - - - . . 5 6 |
                 1' - 6 - 5 - 3 - | 2 - 3 5 6 - 5 - | 2 - 3 - 2 - 6, - | 1 - - - - - 1 2`,
      },
      depths: {
        chords: '6 3 4 1 2 3 4 5',
        melody: `3' - - 2' 1' - 6 - | 5 - 6 - 3 - - - | 6 - 1' 6 5 - 3 - | 5 - - - . . 5 6 |
                 2' - - 3' 2' - 1' - | 6 - 5 - 3 - 5 - | 6 - 1' - 2' - 1' - | 2' - - - 5 - 5 6`,
      },
    },
    form: [
      ['dawn', zither, 'calm'],
      ['dawn', flute, 'light'],
      ['sails', zither, 'full'],
      ['depths', flute, 'calm'],
      ['sails', flute, 'full'],
    ],
  }),
  gamebg2: tune({
    tempo: 108,
    key: 7,
    groove: 'island',
    parts: {
      beach: {
        chords: '1 4 5 1 6 4 5 1',
        melody: `5 . 5 6 1' - 5 . | 6 . 6 1' 6 5 3 . | 2 . 2 3 5 - 6 5 | 3 - 1 - . . 3 5 |
                 6 . 6 1' 3' - 1' . | 2' 1' 6 . 1' - 6 . | 5 . 6 5 2 - 3 2 | 1 - - . 5 6 1' .`,
      },
      dance: {
        chords: '4 1 2 5 4 1 5 1',
        melody: `1' - 6 . 1' 2' 3' - | 5' 3' 2' 1' 3' - . . | 2' - 1' . 2' 3' 2' 1' | 6 - 5 - . 5 6 1' |
                 6 . 1' 6 2' - 1' 6 | 5 . 6 5 3 - 5 . | 2' - 1' 2' 3' 2' 1' 6 | 1' - - . 1' . 1 2`,
      },
      lagoon: {
        chords: '6 3 4 1 6 3 2 5',
        melody: `3 . 6 . 1' 6 3 . | 5 . 3 . 5 6 5 . | 6 . 1' . 6 5 3 5 | 1 . 3 . 5 - . . |
                 3' . 1' . 6 1' 3' . | 2' . 1' . 6 - 5 . | 6 1' 2' 1' 6 5 3 5 | 2 - 5 - 6 - 1' 2'`,
      },
    },
    form: [
      ['beach', marimba, 'light'],
      ['beach', steelDrum, 'full'],
      ['dance', flute, 'light'],
      ['lagoon', marimba, 'calm'],
      ['dance', steelDrum, 'full'],
    ],
  }),
  gamebg3: tune({
    tempo: 96,
    key: 7,
    groove: 'drift',
    parts: {
      abyss: {
        chords: '6 4 1 5 6 4 5 6',
        melody: `6, - 1 2 3 - - 5 | 6 - 5 3 1 - - . | 3 - 5 - 1' - 6 5 | 2 - - - . 3 2 1 |
                 6, - 1 2 3 - 6 - | 1' - 6 5 6 - 3 - | 5 - 3 2 5, - 1 2 | 6, - - - 3 - 5 -`,
      },
      rising: {
        chords: '4 5 6 6 4 5 3 6',
        melody: `1' - 2' - 3' - 1' - | 2' - - 1' 6 - 5 - | 6 - 3' - 2' 1' 6 - | 1' - 6 - 3 - - . |
                 1' - 2' - 3' - 5' - | 3' - 2' - 1' - 2' - | 3' - - 2' 1' 6 5 - | 6 - - - . 3 5 6`,
      },
      current: {
        chords: '2 6 4 1 2 6 5 3',
        melody: `6 - 5 6 1' - - 6 | 3 - - 5 3 - 1 - | 6 - 1' - 6 - 5 3 | 5 - - 6 5 - 3 - |
                 2' - 1' 2' 3' - 2' - | 1' - 6 1' 3 - - - | 5 - 6 - 2' - 1' 6 | 3' - - - 3 - 5 -`,
      },
    },
    form: [
      ['abyss', bell, 'calm'],
      ['abyss', flute, 'light'],
      ['rising', zither, 'full'],
      ['current', flute, 'calm'],
      ['rising', steelDrum, 'full'],
    ],
  }),
  gamebg4: tune({
    tempo: 116,
    key: 5,
    groove: 'island',
    parts: {
      chase: {
        chords: '1 6 2 5 1 4 5 1',
        melody: `1' . 5 . 3 5 1' . | 6 . 3 . 6 1' 6 . | 2' . 6 . 2' 3' 2' 1' | 5 - - 6 5 . . . |
                 3' . 2' 1' 5 . 1' . | 6 1' 3' - 1' 6 . . | 5 6 2' - 3' 2' 6 5 | 1' - - . 1' . 5 .`,
      },
      cheer: {
        chords: '4 5 1 6 4 5 1 1',
        melody: `6 6 . 1' 6 - 5 . | 5 5 . 6 2' - 1' . | 3' . 1' . 5 . 3 5 | 6 - 1' - . . 5 6 |
                 1' 1' . 2' 3' - 1' . | 2' 2' . 3' 5' - 2' . | 3' 2' 1' 6 5 6 1' 2' | 1' - - - 5 . 5 .`,
      },
      tide: {
        chords: '6 6 4 4 2 2 5 5',
        melody: `3 - - - 1 2 3 5 | 6 - - - . . 3 5 | 6 - - 5 3 5 6 1' | 1' - - - . . 6 1' |
                 2' - - 1' 6 - 5 - | 6 - 1' - 2' - - - | 5 . 5 6 2' . 1' 2' | 3' 2' 1' 6 5 6 1' 2'`,
      },
    },
    form: [
      ['chase', marimba, 'light'],
      ['chase', zither, 'full'],
      ['cheer', steelDrum, 'light'],
      ['tide', flute, 'calm'],
      ['cheer', zither, 'full'],
    ],
  }),
  bigboss: tune({
    tempo: 138,
    key: 5,
    groove: 'battle',
    parts: {
      threat: {
        chords: '6 6 4 5 6 6 2 3',
        melody: `6, - - 6, 1 - 2 - | 3 - - - 2 3 1 - | 6, - - 1 3 - 6 - | 5 - - - 2 - 5 - |
                 6 - - 6 5 - 3 - | 6 - 1' - 6 5 3 - | 2 - - 3 5 - 2 - | 3 - - - 3 . 3 .`,
      },
      charge: {
        chords: '4 5 6 6 4 5 3 3',
        melody: `1' - - 6 1' 2' 3' - | 2' - - 1' 2' 5 - - | 6 . 6 6 1' - 6 - | 3' - 2' 1' 6 - - - |
                 1' - - 2' 3' - 5' - | 3' 2' 1' 2' 5 - 6 - | 3 . 3 5 6 . 5 6 | 3' - - - 3 3 5 5`,
      },
      stalk: {
        chords: '6 6 6 6 4 4 3 3',
        melody: `6, . 6, . 1 . 2 . | 3 - - - 1 - - - | 6, . 6, . 1 . 3 . | 5 - - - 3 - - - |
                 6 . 5 . 6 . 1' . | 6 - - - 1' - - - | 5 . 5 . 6 . 5 . | 3 . 3 . 3 5 6 1'`,
      },
    },
    form: [
      ['threat', brass, 'full'],
      ['charge', zither, 'full'],
      ['stalk', marimba, 'light'],
      ['threat', zither, 'light'],
      ['charge', brass, 'full'],
    ],
  }),
  HappyNewYear: tune({
    tempo: 124,
    key: 7,
    groove: 'festive',
    parts: {
      lanterns: {
        chords: '1 1 6 5 1 4 5 1',
        melody: `5 5 6 5 3 . 5 . | 1' 1' 2' 1' 5 - - . | 6 6 1' 6 3 . 6 . | 5 6 5 3 2 - - . |
                 3 3 5 3 1 . 3 5 | 6 5 6 1' 3' - 1' . | 2' . 6 1' 5 6 3 2 | 1 . 1' . 1 - 5 6`,
      },
      dragon: {
        chords: '4 1 5 1 4 1 2 5',
        melody: `6 . 1' . 6 1' 2' . | 3' 3' 5' 3' 1' - . . | 2' . 3' . 2' 1' 6 5 | 3' - 5 - 1' - . . |
                 6 6 1' 6 2' - 1' 6 | 5 . 3' . 1' - 5 . | 6 1' 2' 3' 2' 1' 6 1' | 2' . 2' . 5 5 6 1'`,
      },
    },
    form: [
      ['lanterns', zither, 'full'],
      ['dragon', flute, 'light'],
      ['lanterns', bell, 'calm'],
      ['dragon', zither, 'full'],
      ['lanterns', flute, 'full'],
    ],
  }),
  m_worldboss: tune({
    tempo: 126,
    key: 0,
    groove: 'battle',
    parts: {
      titan: {
        chords: '6 4 5 6 2 4 5 3',
        melody: `3 - - - 6 - - 5 | 6 - 1' - 6 - 3 - | 5 - - - 2 - 3 5 | 3 - - - - - 1 2 |
                 2 - - 3 6 - - - | 1' - - 2' 3' - 1' - | 2' - 1' - 5 - 6 1' | 6 - - - 3 - 5 -`,
      },
      heroes: {
        chords: '4 5 6 1 4 5 6 3',
        melody: `1' - - - 3' - 2' 1' | 2' - - - 5' - 3' 2' | 3' - 1' - 6 - 1' 2' | 3' - - 5' 3' - 1' - |
                 6 - 1' - 2' - 3' - | 5' - 3' - 2' - 1' 2' | 1' - 6 - 3 - 6 - | 3' - - - 3 - 5 -`,
      },
    },
    form: [
      ['titan', brass, 'full'],
      ['heroes', flute, 'light'],
      ['titan', strings, 'calm'],
      ['heroes', brass, 'full'],
      ['titan', zither, 'full'],
    ],
  }),
};

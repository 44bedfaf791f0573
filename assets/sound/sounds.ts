import { bell, brass, flute, marimba, steelDrum, zither } from './instruments';
import { tune } from './tune';

export const sounds = {
  gamebg1: tune({
    tempo: 88,
    key: 5,
    groove: 'drift',
    leads: [zither, flute],
    chords: '1 6 4 5 1 6 2 5 4 5 3 6 4 2 5 1',
    melody: `3 - 5 - 6 5 3 - | 1' - 6 - 5 6 3 - | 6 - 1' - 6 5 3 5 | 2 - - - . . 1 2 |
             3 - 5 - 6 5 3 - | 1' - 2' 1' 6 - - - | 2' - 1' 6 5 - 3 2 | 5 - - - - - . . |
             6 - 1' - 3' - 2' 1' | 2' - - - 5 - 6 1' | 6 - 5 - 3 - 5 - | 6 - - - . . 5 6 |
             1' - 6 - 5 - 3 - | 2 - 3 5 6 - 5 - | 2 - 3 - 2 - 6, - | 1 - - - - - . .`,
  }),
  gamebg2: tune({
    tempo: 108,
    key: 2,
    groove: 'island',
    leads: [steelDrum, marimba, flute],
    chords: '1 4 5 1 6 4 5 1',
    melody: `5 . 5 6 1' - 5 . | 6 . 6 1' 6 5 3 . | 2 . 2 3 5 - 6 5 | 3 - 1 - . . 3 5 |
             6 . 6 1' 3' - 1' . | 2' 1' 6 . 1' - 6 . | 5 . 6 5 2 - 3 2 | 1 - - - . . . .`,
  }),
  gamebg3: tune({
    tempo: 96,
    key: 7,
    groove: 'drift',
    leads: [marimba, flute, bell],
    chords: '6 4 1 5 6 4 5 6',
    melody: `6, - 1 2 3 - - 5 | 6 - 5 3 1 - - . | 3 - 5 - 1' - 6 5 | 2 - - - . 3 2 1 |
             6, - 1 2 3 - 6 - | 1' - 6 5 6 - 3 - | 5 - 3 2 5, - 1 2 | 6, - - - - - . .`,
  }),
  gamebg4: tune({
    tempo: 116,
    key: 0,
    groove: 'island',
    leads: [marimba, zither, steelDrum],
    chords: '1 6 2 5 1 4 5 1',
    melody: `1' . 5 . 3 5 1' . | 6 . 3 . 6 1' 6 . | 2' . 6 . 2' 3' 2' 1' | 5 - - 6 5 . . . |
             3' . 2' 1' 5 . 1' . | 6 1' 3' - 1' 6 . . | 5 6 2' - 3' 2' 6 5 | 1' - - . 1' . . .`,
  }),
  bigboss: tune({
    tempo: 138,
    key: 3,
    groove: 'battle',
    leads: [brass, zither],
    chords: '6 6 4 5 6 6 2 3',
    melody: `6, - - 6, 1 - 2 - | 3 - - - 2 3 1 - | 6, - - 1 3 - 6 - | 5 - - - 2 - 5 - |
             6 - - 6 5 - 3 - | 6 - 1' - 6 5 3 - | 2 - - 3 5 - 2 - | 3 - - - 3 . 3 .`,
  }),
  HappyNewYear: tune({
    tempo: 124,
    key: 5,
    groove: 'festive',
    leads: [zither, flute, bell],
    chords: '1 1 6 5 1 4 5 1',
    melody: `5 5 6 5 3 . 5 . | 1' 1' 2' 1' 5 - - . | 6 6 1' 6 3 . 6 . | 5 6 5 3 2 - - . |
             3 3 5 3 1 . 3 5 | 6 5 6 1' 3' - 1' . | 2' . 6 1' 5 6 3 2 | 1 . 1' . 1 - - .`,
  }),
  m_worldboss: tune({
    tempo: 126,
    key: 0,
    groove: 'battle',
    leads: [brass, flute],
    chords: '6 4 5 6 2 4 5 3',
    melody: `3 - - - 6 - - 5 | 6 - 1' - 6 - 3 - | 5 - - - 2 - 3 5 | 3 - - - - - . . |
             2 - - 3 6 - - - | 1' - - 2' 3' - 1' - | 2' - 1' - 5 - 6 1' | 6 - - - 3 - . .`,
  }),
};

/*
 * Makes five pieces of music from one pair of melodies. Both parts have eight chords and eight
 * bars of eight steps, so an edit should keep chords and bars equal in number. The pieces differ
 * only in tempo, key, groove and the two instruments.
 */
import { bell, brass, flute, marimba, steelDrum, zither } from '@game/assets/sound/instruments';
import { type Tune, tune } from '@game/assets/sound/tune';
import type { Instrument } from '@game/engine';

/** The anniversary's theme, which each of its pages plays in a manner of its own. */
const parts = {
  theme: {
    chords: '1 6 4 5 1 6 5 1',
    melody: `1 3 5 - 5 6 5 - | 6 - 1' 6 3 - - . | 6 5 6 1' 3' - 1' - | 2' - 6 - 5 - - . |
             1' - 5 3 5 - 1' - | 6 1' 6 5 3 - 6 - | 5 - 3 5 2 - 3 2 | 1 - - - - 5 6 1'`,
  },
  toast: {
    chords: '6 3 4 1 2 6 5 5',
    melody: `3' - 1' 6 3' - 5' - | 2' - 1' 6 5 - 3 - | 6 - 1' 6 5 3 5 6 | 1' - 5 - . . 5 6 |
             2' - 2' 3' 2' 1' 6 - | 1' - 6 5 3 - 5 - | 6 5 6 1' 2' - 3' - | 2' - - - 5 - 3 2`,
  },
};

/**
 * Limits what a piece may vary; the parts and the form are set by the function below.
 */
type Manner = Pick<Tune, 'tempo' | 'key' | 'groove'>;

/** Two instruments take turns. */
const anniversary = (manner: Manner, first: Instrument, second: Instrument) =>
  tune({
    ...manner,
    parts,
    form: [
      ['theme', first, 'light'],
      ['toast', second, 'full'],
      ['theme', second, 'calm'],
      ['toast', first, 'full'],
    ],
  });

/**
 * The first instrument opens and closes, the second has the middle: in znq_1 the steel drum plays
 * the theme, the flute the toast and the calm theme, and the steel drum the last toast.
 */
export const sounds = {
  znq_1: anniversary({ tempo: 120, key: 0, groove: 'festive' }, steelDrum, flute),
  znq_2: anniversary({ tempo: 128, key: 5, groove: 'island' }, marimba, bell),
  znq_3: anniversary({ tempo: 128, key: 0, groove: 'battle' }, brass, zither),
  znq_4: anniversary({ tempo: 100, key: 7, groove: 'island' }, zither, marimba),
  znq_5: anniversary({ tempo: 80, key: 5, groove: 'drift' }, bell, flute),
};

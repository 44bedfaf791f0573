import { bell, brass, flute, marimba, steelDrum, zither } from '@game/assets/sound/instruments';
import { tune } from '@game/assets/sound/tune';

/** The anniversary's theme, which each of its pages plays in a manner of its own. */
const theme = {
  chords: '1 6 4 5 1 6 5 1',
  melody: `1 3 5 - 5 6 5 - | 6 - 1' 6 3 - - . | 6 5 6 1' 3' - 1' - | 2' - 6 - 5 - - . |
           1' - 5 3 5 - 1' - | 6 1' 6 5 3 - 6 - | 5 - 3 5 2 - 3 2 | 1 - - - - - . .`,
};

export const sounds = {
  znq_1: tune({ ...theme, tempo: 120, key: 2, groove: 'festive', leads: [steelDrum, flute] }),
  znq_2: tune({ ...theme, tempo: 132, key: 5, groove: 'island', leads: [marimba, bell] }),
  znq_3: tune({ ...theme, tempo: 136, key: -2, groove: 'battle', leads: [brass, zither] }),
  znq_4: tune({ ...theme, tempo: 100, key: 4, groove: 'island', leads: [zither, marimba] }),
  znq_5: tune({ ...theme, tempo: 80, key: 7, groove: 'drift', leads: [bell, flute] }),
};

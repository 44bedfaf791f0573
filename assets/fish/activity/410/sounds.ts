import { chime, drumRoll, effect, fanfare, pluck, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  box: effect('plain', drumRoll(3), after(0.5, chime("1' 3' 5' 1''"))),
  /** The foot meets the ball a moment after the run-up has begun. */
  kick: effect('plain', after(0.25, thump(140)), after(0.28, whoosh(600, 1500, 0.3))),
  // Named like the tips that they go with.
  szl: effect('loud', fanfare("5 5 5 1' -")),
  jzl: effect('plain', thump(110), after(0.1, pluck('5 3'))),
  dpl: effect('plain', pluck('3 2 1,')),
};

import { effect, thump, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  /** The string, and the arrow in the target. */
  shoot: effect('plain', tick(1300), whoosh(900, 2200, 0.16), after(0.2, thump(220))),
  /** A ring in the air, and on its prize. */
  toss: effect('plain', whoosh(500, 1400, 0.28), after(0.3, tick(700)), after(0.36, tick(620))),
};

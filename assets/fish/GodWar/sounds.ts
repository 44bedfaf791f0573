import { bomb, effect, gong, thunder, whoosh, zap } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/** A fight, from the hurling of the weapon on. */
export const sounds = {
  odin: effect('loud', whoosh(500, 2600, 0.25), after(0.25, bomb(1)), after(0.3, gong(160))),
  zeus: effect('loud', zap(3), after(0.25, thunder()), after(0.3, gong(240))),
};

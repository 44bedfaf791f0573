import { chime, drumRoll, effect, thump } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  /** The drum that calls the prizes. */
  draw: effect('plain', drumRoll(5), after(0.6, chime("5 1'"))),
  /** The lid of a gift box. */
  box: effect('plain', thump(260), after(0.1, chime("3 5 1'"))),
};

/*
 * Composes the arena's three sounds; the start fanfare is delayed by 0.55 behind its drum roll.
 */
import { chime, drumRoll, effect, fanfare, gong } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  start: effect('loud', drumRoll(5), after(0.55, fanfare("5 5 1' - -"))),
  end: effect('plain', gong(140)),
  prize: effect('plain', chime("1 3 5 1' 3'")),
};

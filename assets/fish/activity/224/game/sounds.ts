/*
 * Builds two sound effects from short parts: a layered knock, and a thump followed by a five-note
 * chime.
 */
import { bubble, chime, effect, thump, tick } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  bonk: effect('plain', tick(620), thump(220), bubble(520)),
  dizzy: effect('plain', thump(200), after(0.08, chime("5' 3' 1' 3' 5'"))),
};

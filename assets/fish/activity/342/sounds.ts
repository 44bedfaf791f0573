/*
 * Builds the two effects played by the make and crit clips, whose keys must match the names there.
 */
import { bomb, bubbles, chime, effect, fanfare, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  make: effect('plain', bubbles(10, 300), after(1.3, chime("1' 3' 5' 1''"))),
  crit: effect('loud', whoosh(300, 1600, 0.3), after(0.3, bomb(0.4)), after(0.4, fanfare("5 1' 3'"))),
};

/*
 * Makes one sound from three delayed parts; the chime enters at 1.5 seconds, just as the prefab's
 * shine clip ends.
 */
import { bubble, chime, effect, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  throw: effect('plain', after(0.4, bubble(240)), after(1, whoosh(500, 1500, 0.4)), after(1.5, chime("5' 1''"))),
};

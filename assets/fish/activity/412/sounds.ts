/*
 * Composes the activity's two sound effects.
 */
import { bomb, bubbles, chime, effect, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The six times repeat those in firePage's BURSTS and must change with them.
 */
export const sounds = {
  boil: effect('plain', bubbles(14, 260), after(1.9, chime("1' 3' 5'"))),
  /** Six bursts, as they are seen. */
  fire: effect('loud', whoosh(300, 1900, 0.5), ...[0.5, 0.8, 1.1, 1.4, 1.6, 1.8].map(at => after(at, bomb(0.4)))),
};

/*
 * Composes two layered sound effects, in which later layers start after a delay over the first.
 */
import { bubble, chime, effect, fanfare, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  go: effect('plain', fanfare("5 1' - 3'"), after(0.5, whoosh(300, 900, 0.8))),
  speed: effect('plain', whoosh(500, 2200, 0.7), after(0.3, bubble(500)), after(0.6, chime("3' 5' 1''"))),
};

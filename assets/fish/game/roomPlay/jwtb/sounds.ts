/*
 * Composes the cell's two effects; the chime waits 0.25, the whoosh's own last figure.
 */
import { chime, effect, gong, roar, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  turn: effect('soft', whoosh(900, 2600, 0.25), after(0.25, chime("5 1'"))),
  skull: effect('plain', gong(110), roar(90, 0.9)),
};

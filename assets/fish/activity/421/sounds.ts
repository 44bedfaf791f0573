/*
 * Composes the event's sounds; the fighter's clips ask for strike, hurt and fall by these keys
 * under the look's path.
 */
import { chime, effect, gong, roar, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  strike: effect('plain', whoosh(500, 1900, 0.2), after(0.2, thump(130))),
  hurt: effect('plain', roar(190, 0.4)),
  fall: effect('loud', roar(120, 0.9), after(0.4, gong(150))),
  burst: effect('plain', chime("3 5 1'", 0.05)),
};

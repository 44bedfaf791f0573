/*
 * Layers sound families into named effects. `after` holds a layer back, so the coins of `blast`
 * join 0.3 behind the bomb's start.
 */
import { bomb, chime, coins, effect, gong, pluck, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  suck: effect('plain', whoosh(2000, 500, 0.8)),
  blast: effect('loud', bomb(1.6), after(0.3, coins(12))),
  deal: effect('soft', pluck("1 2 3 5 6 1'", 0.07)),
  flip: effect('plain', whoosh(900, 2600, 0.2), after(0.2, chime("5 1'"))),
  cloak: effect('plain', whoosh(500, 2200, 0.7)),
  spell: effect('loud', gong(440), chime("1' 5 3'")),
};

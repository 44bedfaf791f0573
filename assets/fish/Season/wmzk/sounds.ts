/*
 * Pairs a soft whoosh with bubbles and a loud chime with coins, each second part entering 0.25
 * after the first.
 */
import { bubbles, chime, coins, effect, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  pour: effect('soft', whoosh(500, 900, 0.3), after(0.25, bubbles(9, 700))),
  harvest: effect('loud', chime("1 3 5 1'"), after(0.25, coins(7))),
};

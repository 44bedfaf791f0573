/*
 * Builds three event sounds; the landing one adds a two-note chime 0.1 after the coins start.
 */
import { chime, coins, effect, pluck, roar } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  spit: effect('plain', roar(230, 0.5)),
  peg: effect('soft', pluck("5'")),
  land: effect('plain', coins(7), after(0.1, chime("1' 5'"))),
};

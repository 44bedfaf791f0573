/*
 * Defines the wheel, hop and chest sounds; the chest's fanfare and coins set in after its chime,
 * at 0.4 and 0.5.
 */
import { chime, coins, effect, fanfare, tick, wheel } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  wheel: effect('plain', wheel(3)),
  hop: effect('soft', tick(520)),
  box: effect('loud', chime("1' 3' 5' 1''"), after(0.4, fanfare("5 1' 3' -")), after(0.5, coins(8))),
};

/*
 * Composes the card game's three sounds; in the jackpot the coins come in 0.3 after the fanfare
 * starts.
 */
import { chime, coins, effect, fanfare, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  flip: effect('soft', whoosh(1800, 3200, 0.1), tick(900)),
  hand: effect('plain', chime("1 3 5 1'")),
  jackpot: effect('loud', fanfare("5 1' 3' 5' - -"), after(0.3, coins(10))),
};

/*
 * Composes the countdown, whistle and victory sounds of a match.
 */
import { chime, coins, effect, fanfare, siren } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * In victory the coins join in after a delay of 0.6.
 */
export const sounds = {
  count: effect('plain', chime('5')),
  whistle: effect('plain', siren(1, 880)),
  victory: effect('loud', fanfare("1 3 5 1' - 5 1' - -"), after(0.6, coins(6))),
};

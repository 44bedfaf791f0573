/*
 * Defines the purchase sound: a plain fanfare, with coins following after 0.35.
 */
import { coins, effect, fanfare } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = { bought: effect('plain', fanfare("1 3 5 1' -"), after(0.35, coins(10))) };

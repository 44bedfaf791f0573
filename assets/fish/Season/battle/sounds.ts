/*
 * Makes the hit from a low thump and a high tick.
 */
import { effect, tick, thump } from '@game/assets/sound/families';

export const sounds = { hit: effect('plain', thump(210), tick(1300)) };

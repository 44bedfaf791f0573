import { effect, thump, tick } from '@game/assets/sound/families';

/** The mallet on the trunk. */
export const sounds = { strike: effect('plain', thump(190), tick(900)) };

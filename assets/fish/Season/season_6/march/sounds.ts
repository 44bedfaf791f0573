/*
 * Builds the sound of a gallop from three thumps, two of them delayed.
 */
import { effect, thump } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  gallop: effect('soft', thump(210, 0.8), after(0.12, thump(190, 0.7)), after(0.3, thump(220, 0.8))),
};

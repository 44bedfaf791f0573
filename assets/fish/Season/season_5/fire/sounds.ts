/*
 * Composes the burning sound: a thump with a rising whoosh, overlapped by a falling one.
 */
import { effect, thump, varied, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  burn: varied(effect('plain', thump(190), whoosh(900, 2600, 0.4), after(0.2, whoosh(2200, 700, 0.7)))),
};

/*
 * Makes the two sounds that the temple's clips play by key, each built on a gong.
 */
import { effect, fanfare, gong, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The fanfare waits 0.2 seconds so that the gong is heard first. The whoosh of 0.8 fits within the
 * 0.9 seconds of the `pray` clip.
 */
export const sounds = {
  raise: effect('plain', gong(220), after(0.2, fanfare("1 3 5 1' -"))),
  pray: effect('plain', gong(330), whoosh(500, 1800, 0.8)),
};

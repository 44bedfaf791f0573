/*
 * Composes the sounds for lighting a fire and for forging. The hammer blows and the closing gong
 * take their times from `forgeTimes`, so retiming there moves them too.
 */
import { chime, effect, fanfare, gong, thump, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';
import { BLOWS, REVEAL } from './parts/forgeTimes';

export const sounds = {
  fire: effect('soft', whoosh(500, 1800, 0.4), after(0.4, chime('5'))),
  forge: effect(
    'plain',
    whoosh(300, 1600, 1.4),
    ...BLOWS.map(second => after(second, [...thump(160), ...tick(2200)])),
    after(REVEAL, [...gong(180), ...fanfare("5 1' 3' 5' - -")]),
  ),
};

/*
 * Composes the event's sound cues from shared sound families. Delayed layers overlap the first
 * sound, as the drum roll does that starts 0.3 after the opening gong.
 */
import {
  chime,
  coins,
  drumRoll,
  effect,
  fanfare,
  gong,
  thump,
  varied,
  wheel,
  whoosh,
} from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  begin: effect('loud', gong(196), after(0.3, drumRoll(6))),
  turn: effect('plain', wheel(1.2)),
  card: varied(effect('soft', whoosh(1800, 700, 0.16), after(0.14, thump(300)))),
  success: effect('loud', fanfare("5 1' 3' 5' - -"), after(0.4, coins(6))),
  failed: effect('plain', gong(196), chime('5 3 2 1')),
};

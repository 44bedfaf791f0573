/*
 * Composes the cave's effects from shared sound families.
 */
import { bomb, coins, drumRoll, effect, fanfare, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * Timed to the strikes: the thump at 0.4 s meets the single hit at 0.45, the bomb at 1.2 the big
 * flash.
 */
export const sounds = {
  sword: effect('plain', whoosh(2600, 600, 0.35), after(0.4, thump(170))),
  swords: effect('loud', whoosh(500, 2600, 0.6), after(0.6, drumRoll(5)), after(1.2, bomb(1.4))),
  bag: effect('plain', drumRoll(7), after(0.9, fanfare("5 1' 3' -")), after(1, coins(8))),
};

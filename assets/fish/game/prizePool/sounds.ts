/*
 * Makes the sounds that the prize draw's clip plays as its cards are dealt, turned and shuffled.
 */
import { chime, effect, pluck, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The second whoosh of shuffle comes 0.65 s in, which is 2.55 s in the clip, just as the cards
 * leave the middle.
 */
export const sounds = {
  deal: effect('soft', pluck("1 2 3 5 6 1'", 0.07)),
  turn: effect('plain', whoosh(900, 2600, 0.2), after(0.2, chime("5 1'"))),
  shuffle: effect('plain', whoosh(700, 1900, 0.3), after(0.3, tick(900)), after(0.65, whoosh(1900, 900, 0.3))),
};

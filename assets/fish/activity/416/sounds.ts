/*
 * Defines the activity's sound effects, each made of a first sound and a delayed second one.
 */
import { chime, coins, drumRoll, effect, pluck, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The delays of 0.9 and 1.7 equal the times at which the cards and the machine's burst begin to
 * appear.
 */
export const sounds = {
  flip: effect('plain', whoosh(500, 1400, 0.22), after(0.5, pluck("1' 5'"))),
  magic: effect('plain', drumRoll(4), after(0.9, chime("1' 3' 5' 1''"))),
  machine: effect('plain', drumRoll(12), after(1.7, coins(8))),
  exchange: effect('plain', whoosh(400, 1600, 0.5), after(0.6, chime("5' 1'' 3''"))),
};

/*
 * Describes the activity's sound effects in notation; the rocket's bomb and the prize's coins are
 * delayed to follow their opening sounds.
 */
import { after } from '@game/assets/sound/notation';
import { bomb, chime, coins, effect, fanfare, gong, pluck, tick, whoosh } from '@game/assets/sound/families';

export const sounds = {
  flip: effect('plain', tick(620), pluck("5 1'")),
  blessing: effect('plain', chime("1 3 5 1'")),
  gong: effect('plain', gong(260)),
  rocket: effect('plain', whoosh(500, 2400, 0.9), after(1, bomb(1))),
  prize: effect('loud', fanfare("1 3 5 1' - 5 1'"), after(0.4, coins(14))),
};

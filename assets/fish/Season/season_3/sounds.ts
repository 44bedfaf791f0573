/*
 * Names four sounds of the season, each built from the shared sound families on import.
 */
import { chime, coins, effect, fanfare, thump, tick, wheel } from '@game/assets/sound/families';

export const sounds = {
  spin: effect('plain', wheel(3)),
  result: effect('plain', thump(240), chime("3 5 1'")),
  total: effect('loud', fanfare("5 1' 3' -"), coins(8)),
  hop: effect('soft', thump(260), tick(700)),
};

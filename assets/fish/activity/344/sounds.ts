import { bomb, coins, effect } from '@game/assets/sound/families';

/** The ball hits a gift. */
export const sounds = { hit: effect('plain', bomb(1), coins(6)) };

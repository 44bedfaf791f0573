import { bubble, coins, effect, thump } from '@game/assets/sound/families';

/** Goods drop into the bag; the till rings. */
export const sounds = {
  drop: effect('plain', bubble(520), thump(190, 0.5)),
  till: effect('plain', coins(7)),
};

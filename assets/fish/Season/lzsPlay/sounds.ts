/*
 * Effects for picking a bead and opening a ball, named as in the clips' paths.
 */
import { chime, coins, effect, gong, tick } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  pick: effect('plain', tick(900), chime("5 1'")),
  open: effect('plain', gong(300), after(0.15, coins(6))),
};

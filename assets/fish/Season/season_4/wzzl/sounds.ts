import { chime, coins, drumRoll, effect, fanfare, gong, wheel } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  begin: effect('loud', gong(196), after(0.3, drumRoll(6))),
  turn: effect('plain', wheel(1.2)),
  success: effect('loud', fanfare("5 1' 3' 5' - -"), after(0.4, coins(6))),
  failed: effect('plain', gong(196), chime('5 3 2 1')),
};

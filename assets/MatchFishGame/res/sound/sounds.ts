import { chime, coins, effect, fanfare, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  race_ready: effect('plain', chime('5 5 5', 0.5)),
  race_go: effect('loud', fanfare("5 1' - - -"), whoosh(400, 2400, 0.6)),
  race_music_bet: effect('soft', tick(700), coins(2)),
  race_time_tip: effect('plain', chime('6 6', 0.14)),
  race_capture: effect('plain', tick(1900), after(0.07, tick(1300))),
};

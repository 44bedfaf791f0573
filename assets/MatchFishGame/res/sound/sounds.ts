/*
 * Composes the race's sounds from short chimes, ticks and sweeps.
 */
import { chime, coins, effect, fanfare, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The delays in race_capture follow the PHOTO clip: the frame has closed at 0.2 and the winner's
 * sign grows from 0.45.
 */
export const sounds = {
  race_ready: effect('plain', chime('5 5 5', 0.5)),
  race_go: effect('loud', fanfare("5 1' - - -"), whoosh(400, 2400, 0.6)),
  race_music_bet: effect('soft', tick(700), coins(2)),
  race_time_tip: effect('plain', chime('6 6', 0.14)),
  // The frame closes around the winner before the shutter clicks.
  race_capture: effect('plain', after(0.2, tick(1900)), after(0.27, tick(1300)), after(0.45, chime("5 1' 3'"))),
};

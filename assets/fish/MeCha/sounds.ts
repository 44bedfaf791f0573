/*
 * Composes the campaign's sounds from layered families; levelUp staggers its fanfare and chime by
 * 0.3 and 0.5 seconds.
 */
import { bomb, chime, effect, fanfare, thump, wheel, zap } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  hit: effect('loud', thump(90), bomb(0.6), zap(3)),
  spin: effect('plain', wheel(3)),
  levelUp: effect('loud', zap(4), after(0.3, fanfare("1 5 1' -")), after(0.5, chime("1' 3' 5'"))),
};

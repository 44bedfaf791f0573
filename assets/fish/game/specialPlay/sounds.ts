/*
 * Composes a table of named sound effects out of small synthesised voices. Each entry states a mix
 * first and then one or more layers, and time offsets or repeats are written inside the layer they
 * belong to.
 */
import {
  babble,
  bomb,
  chime,
  coins,
  effect,
  fanfare,
  gong,
  pluck,
  roar,
  thump,
  tick,
  wheel,
  whoosh,
  zap,
} from '@game/assets/sound/families';
import { after, repeat } from '@game/assets/sound/notation';

/**
 * In rattle the pitch follows i % 3, so consecutive ticks run 700, 880, 1060 and back to 700.
 */
export const sounds = {
  shuffle: effect('soft', whoosh(1800, 600, 0.4), after(0.6, pluck("1 2 3 5 6 1' 2' 3'", 0.07))),
  laugh: effect('plain', babble('man', 'glad', '5 5 6 5')),
  grumble: effect('plain', babble('man', 'sad', '3 2 1'), thump(150)),
  gain: effect('plain', chime("5 1' 3'"), coins(9)),
  poof: effect('plain', bomb(1), whoosh(600, 2400, 0.6)),
  stake: effect('soft', coins(6)),
  rattle: effect(
    'plain',
    repeat(13, 0.11, i => tick(700 + (i % 3) * 180)),
  ),
  sigh: effect('soft', pluck('5 3 2 1', 0.18)),
  strip: effect('plain', wheel(2.8)),
  armed: effect('loud', fanfare("1 3 5 1'")),
  moreTime: effect('plain', chime("1' 5'")),
  drill: effect('plain', roar(260, 0.9), zap(5)),
  clang: effect('soft', gong(880), tick(1400)),
  blast: effect('loud', bomb(3)),
};

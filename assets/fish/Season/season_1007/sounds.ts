/*
 * Composes the season's sounds from shared families, with after putting a part off by some
 * seconds. The keys are the names that soundOf turns into paths, so the clips in Fighter depend on
 * five of them.
 */
import { chime, drumRoll, effect, fanfare, gong, thump, thunder, whoosh, zap } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  strike: effect('plain', whoosh(600, 2200, 0.2), after(0.16, thump(130))),
  club: effect('loud', whoosh(300, 2600, 0.5), after(0.5, thump(80)), after(0.5, gong(180))),
  thunder: effect('loud', zap(4), after(0.3, thunder())),
  shield: effect('plain', chime("1 5 1'")),
  haste: effect('plain', whoosh(500, 3200, 0.6), after(0.2, chime("5 1' 3'"))),
  win: effect('loud', fanfare("5 1' 3' 5' - -")),
  lose: effect('plain', drumRoll(4), after(0.5, gong(110))),
};

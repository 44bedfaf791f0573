/*
 * Composes the sounds of stars won and lost and of the wing skills from shared families of noises.
 */
import { bomb, chime, effect, fanfare, pluck, roar, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The second part of both star sounds starts at 0.35, just before the 0.4 whoosh is over, so no
 * gap is heard.
 */
export const sounds = {
  starGained: effect('loud', whoosh(400, 1800, 0.4), after(0.35, fanfare("1 3 5 1' -"))),
  starLost: effect('plain', whoosh(400, 1200, 0.4), after(0.35, thump(150)), after(0.45, pluck('5 3 2 1', 0.12))),
  bird: effect('soft', whoosh(2000, 700, 0.5), chime("5' 1''")),
  tiger: effect('plain', roar(150, 0.7), whoosh(600, 1600, 0.5)),
  lotus: effect('plain', pluck("1 3 5 6 1' 3'")),
  ice: effect('plain', chime("3'' 1'' 6' 3''"), thump(200, 0.6)),
  fire: effect('plain', bomb(1), whoosh(500, 1500, 0.6)),
};

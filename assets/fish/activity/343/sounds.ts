import { bubbles, chime, effect, fanfare, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  /** The koi gathers strength. */
  gather: effect('plain', bubbles(10, 260), after(0.7, whoosh(300, 900, 0.4)), after(1.2, bubbles(6, 200))),
  /** It leaps the gate, and comes out a dragon. */
  leap: effect(
    'loud',
    bubbles(8, 260),
    after(0.6, whoosh(300, 2200, 1)),
    after(1.6, fanfare("1 3 5 1' - -")),
    after(2.2, chime("5' 3' 1'' - 5''")),
  ),
};

/*
 * Composes the two sounds that the straw boat view starts from its clips. The ticks of the arrows
 * begin at 0.38, just before the first volley strikes at 0.4.
 */
import { drumRoll, effect, tick, whoosh } from '@game/assets/sound/families';
import { after, repeat } from '@game/assets/sound/notation';

export const sounds = {
  arrows: effect(
    'soft',
    whoosh(1400, 500, 0.5),
    whoosh(1700, 600, 0.4),
    after(
      0.38,
      repeat(5, 0.035, i => tick(620 + ((i * 170) % 400))),
    ),
  ),
  fleet: effect('plain', drumRoll(6)),
};

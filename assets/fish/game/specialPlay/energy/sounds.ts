import { bubbles, effect, thump, tick, whoosh } from '@game/assets/sound/families';
import { after, repeat } from '@game/assets/sound/notation';

export const sounds = {
  /** The figure springs up, takes three bites and bursts. */
  meal: effect(
    'plain',
    whoosh(500, 1800, 0.35),
    after(
      0.7,
      repeat(3, 0.5, () => [...tick(900), ...thump(170, 0.6)]),
    ),
    after(2.45, bubbles(5, 480)),
  ),
};

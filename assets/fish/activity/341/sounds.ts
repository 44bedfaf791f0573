import { bomb, chime, effect, whoosh } from '@game/assets/sound/families';
import { after, repeat } from '@game/assets/sound/notation';

export const sounds = {
  /** One firework on its way up, and its burst. */
  burst: effect('plain', whoosh(400, 1800, 0.35), after(0.35, bomb(0.3))),
  crackers: effect(
    'plain',
    repeat(12, 0.09, i => bomb(0.1 + (i % 3) * 0.05)),
    after(1.1, chime("1' 3' 5'")),
  ),
};

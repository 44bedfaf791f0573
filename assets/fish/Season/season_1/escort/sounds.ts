import { chime, effect, tick } from '@game/assets/sound/families';
import { repeat } from '@game/assets/sound/notation';

/** A trot, with the harness bells. */
export const sounds = {
  trot: effect(
    'plain',
    repeat(5, 0.27, i => [...tick(620), ...(i % 2 ? tick(540) : chime("3'"))]),
  ),
};

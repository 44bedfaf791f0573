/*
 * Plays a title's entrance: the ribbon springs up large in a burst of light, then settles to its
 * resting size.
 */
import { Rays } from '@game/assets/theme';
import { ChengJiuConstanVals } from '@game/client/handle/layerScript/achievement/ChengJiuConstantVals';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The last scale, 0.72, equals the sprite's own, so the ribbon rests at its normal size.
 * `animCall` fires at 1.6, just as the light is gone and the ribbon starts to shrink.
 */
const ENTRANCE: Clip = {
  name: 'entrance',
  seconds: 2,
  nodes: {
    ribbon: {
      scale: [
        [0, 0],
        [0.4, 1.9, ease.backOut],
        [1.6, 1.9],
        [2, 0.72],
      ],
    },
    light: {
      opacity: [
        [0, 0],
        [0.4, 255],
        [1.4, 255],
        [1.6, 0],
      ],
    },
  },
  events: [[1.6, 'animCall']],
};

/** A title as it makes its entrance in a room. */
export const WornTitle = ({ id }: { id: number }) => (
  <node name="title">
    <node name="plate">
      <Animation clips={[ENTRANCE]} playOnLoad />
      <Rays name="light" size={[420, 420]} opacity={0} />
      <sprite name="ribbon" spriteFrame={ChengJiuConstanVals.getTitleSpPath(id)} scale={0.72} />
    </node>
  </node>
);

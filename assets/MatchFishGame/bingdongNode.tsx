/*
 * A block of ice springs to full size in 0.2 seconds and fades between 1.7 and 2 seconds, while
 * ten flakes burst out; the clip starts by itself on loading.
 */
import { Animation, type Clip, ease, Particles } from '@game/engine';
import { RES } from './parts/racers';

const FREEZE: Clip = {
  name: 'freeze',
  seconds: 2,
  nodes: {
    ice: {
      scale: [
        [0, 0.3],
        [0.2, 1, ease.backOut],
      ],
      opacity: [
        [1.7, 255],
        [2, 0],
      ],
    },
  },
};

export default (
  <node name="bingdongNode">
    <Animation clips={[FREEZE]} playOnLoad />
    <sprite name="ice" spriteFrame={`${RES}/game/ice`} at={[20, 0]} />
    <node>
      <Particles spriteFrame={`${RES}/game/flake`} burst={10} speed={[120, 260]} diameter={[14, 28]} />
    </node>
  </node>
);

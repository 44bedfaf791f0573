/*
 * A flake that grows, turns through 40 degrees and fades out in one clip of 1.5 seconds.
 */
import { Animation, type Clip } from '@game/engine';

const BLOOM: Clip = {
  name: 'ice_flower',
  seconds: 1.5,
  nodes: { flake: { scale: [0, 0.85, 1, 1.06, 1.1], angle: [-30, 10], opacity: [0, 235, 235, 200, 0] } },
};

export default (
  <node name="ice_flower">
    <Animation clips={[BLOOM]} />
    <sprite name="flake" spriteFrame="fish/skill/bingdong/res/flake" />
  </node>
);

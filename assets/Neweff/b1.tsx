/*
 * Flashes once for half a second: a golden halo and a turning sparkle burst outwards, quickly at
 * first, and fade to nothing.
 */
import { Animation, type Clip, ease } from '@game/engine';

const flash: Clip = {
  name: 'flash',
  seconds: 0.5,
  easing: ease.quadOut,
  nodes: {
    halo: { scale: [0.4, 2.6], opacity: [255, 220, 0] },
    core: { scale: [0.6, 2.4], angle: [0, 45], opacity: [255, 255, 0] },
  },
};

export default (
  <node name="b1">
    <Animation clips={[flash]} />
    <sprite name="halo" spriteFrame="theme/glow" color="#ffc83c" blend="add" />
    <sprite name="core" spriteFrame="theme/sparkle" blend="add" />
  </node>
);

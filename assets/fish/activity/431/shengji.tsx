/*
 * A short burst of light with a rising arrow. Both end at opacity 0, and the clip finds the
 * sprites by their names, light and arrow.
 */
import { type Clip, Skeleton } from '@game/engine';

const RISE: Clip = {
  name: 'animatiom',
  seconds: 0.9,
  nodes: {
    light: { scale: [0.2, 1.5, 1.7], opacity: [255, 220, 0] },
    arrow: { y: [-50, 20, 50], opacity: [0, 255, 255, 0] },
  },
};

/** Plays over a cricket that has gained a level. */
export default (
  <node name="shengji">
    <Skeleton clips={[RISE]} />
    <sprite name="light" spriteFrame="theme/glow" color="#ffe680" size={[170, 150]} />
    <sprite name="arrow" spriteFrame="fish/activity/431/levelUp" />
  </node>
);

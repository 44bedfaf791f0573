/*
 * Two birds fly opposite rounds in an endless seven-second loop that starts on load. The clip
 * finds its sprites by name, so bird0 and bird1 must be spelled alike in both places.
 */
import { Animation, type Clip } from '@game/engine';
import { look } from './parts/look';

/**
 * The first and last values of each track are equal, so the loop closes without a jump. The sign
 * of scaleX turns a bird with its flight: bird0 has -0.7 while x climbs from -112 to 112 and 0.7
 * on the way back.
 */
const CIRCLE: Clip = {
  name: 'circle',
  seconds: 7,
  loop: true,
  nodes: {
    bird0: {
      x: [-112, -60, 60, 112, 60, -60, -112],
      y: [30, 76, 80, 34, 10, 6, 30],
      scaleX: [-0.7, -0.7, -0.7, 0.7, 0.7, 0.7, -0.7],
    },
    bird1: {
      x: [106, 40, -70, -110, -50, 60, 106],
      y: [60, 92, 84, 50, 20, 24, 60],
      scaleX: [0.55, 0.55, 0.55, -0.55, -0.55, -0.55, 0.55],
    },
  },
};

/** Magpies that circle over what they have found. */
export default (
  <node name="429birdNode">
    <Animation clips={[CIRCLE]} playOnLoad />
    <sprite name="bird0" spriteFrame={`${look}/bird`} scale={0.7} at={[-112, 30]} />
    <sprite name="bird1" spriteFrame={`${look}/bird`} scale={0.55} at={[106, 60]} />
  </node>
);

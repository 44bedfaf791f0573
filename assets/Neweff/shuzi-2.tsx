/*
 * Shows a gold number that pops up, climbs by 30 and fades away during its last 0.4 seconds.
 */
import { Digits } from '@game/assets/theme';
import { Animation, type Clip, ease } from '@game/engine';

const RISE: Clip = {
  name: 'rise',
  seconds: 1.1,
  nodes: {
    '.': {
      scale: [
        [0, 0.6],
        [0.18, 1, ease.backOut],
      ],
      y: [
        [0, 0],
        [1.1, 30, ease.quadOut],
      ],
      opacity: [
        [0.7, 255],
        [1.1, 0],
      ],
    },
  },
};

/**
 * The clip moves "num" and not the root, whose own position stays untouched.
 */
export default (
  <node name="shuzi-2">
    <Digits name="num" tone="gold" fontSize={32}>
      <Animation clips={[RISE]} />
    </Digits>
  </node>
);

/*
 * Shows a glow with turning rays that springs up from nothing as soon as it loads.
 */
import { Glow, Rays } from '@game/assets/theme';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * Grows "light" from 0 to 1, with backOut passing the full size briefly before settling.
 */
const FLARE: Clip = {
  name: 'flare',
  seconds: 0.4,
  nodes: {
    light: {
      scale: [
        [0, 0],
        [0.4, 1, ease.backOut],
      ],
    },
  },
};

/** The light behind a prize that has just been won. */
export default (
  <node name="newiconeff">
    <Animation clips={[FLARE]} playOnLoad />
    <node name="light">
      <Glow size={[170, 170]} />
      <Rays size={[190, 190]} degreesPerSecond={60} />
    </node>
  </node>
);

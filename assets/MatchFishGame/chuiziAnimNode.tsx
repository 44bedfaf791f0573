/*
 * The hammer draws back from -30 to -60 degrees, strikes to 50 and settles at 30. The clip isn't
 * set to play on loading.
 */
import { Animation, type Clip, ease } from '@game/engine';
import { RES } from './parts/racers';

const SWING: Clip = {
  name: 'swing',
  seconds: 0.4,
  nodes: {
    hammer: {
      angle: [
        [0, -30],
        [0.15, -60],
        [0.27, 50, ease.quadIn],
        [0.4, 30],
      ],
    },
  },
};

export default (
  <node name="chuiziAnimNode">
    <Animation clips={[SWING]} />
    <sprite name="hammer" spriteFrame={`${RES}/game/hammer`} anchor={[0.85, 0.1]} at={[50, -40]} />
  </node>
);

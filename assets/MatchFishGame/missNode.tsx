/*
 * The word springs to size while rising by 56. Its four opacity keys are evenly spaced, so it
 * fades only in the last third.
 */
import { Animation, type Clip, ease } from '@game/engine';
import { RES } from './parts/racers';

const RISE: Clip = {
  name: 'rise',
  seconds: 0.8,
  nodes: {
    miss: {
      y: [0, 44, 56],
      scale: [
        [0, 0.4],
        [0.2, 1, ease.backOut],
      ],
      opacity: [255, 255, 255, 0],
    },
  },
};

export default (
  <node name="missNode">
    <Animation clips={[RISE]} />
    <sprite name="miss" spriteFrame={`${RES}/game/miss`} at={[20, 0]} />
  </node>
);

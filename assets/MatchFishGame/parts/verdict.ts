import { type Clip, ease } from '@game/engine';

/** How the end of a jackpot race comes and goes. It waits until the winner's block has been seen. */
export const VERDICT: Clip = {
  name: 'verdict',
  seconds: 4,
  nodes: {
    '.': {
      scale: [
        [1, 0],
        [1.35, 1, ease.backOut],
      ],
      opacity: [
        [3.7, 255],
        [4, 0],
      ],
    },
  },
};

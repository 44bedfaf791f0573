import { type Clip, type Curves, ease } from '@game/engine';

/** It springs up at that second. */
export const springsAt = (second: number, scale = 1): Curves => ({
  scale: [
    [0, 0],
    [second, 0],
    [second + 0.3, scale, ease.backOut],
  ],
});

/** The node "body" springs up, stays, and fades at the end. */
export const showing = (seconds: number, nodes?: Clip['nodes']): Clip => ({
  name: 'show',
  seconds,
  nodes: {
    body: {
      scale: [
        [0, 0],
        [0.3, 1, ease.backOut],
      ],
      opacity: [
        [0, 255],
        [seconds - 0.3, 255],
        [seconds, 0],
      ],
    },
    ...nodes,
  },
});

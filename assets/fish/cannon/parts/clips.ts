import { type Clip, ease } from '@game/engine';

/** For an ornament that moves by itself: it sways at rest, and jumps at a shot. */
export const bouncing = (path: string, restName = 'idle'): Clip[] => [
  { name: restName, seconds: 2.4, loop: true, easing: ease.sineInOut, nodes: { [path]: { angle: [-5, 5, -5] } } },
  {
    name: 'fire',
    seconds: 0.36,
    easing: ease.sineInOut,
    nodes: { [path]: { scale: [1, 1.22, 0.95, 1], angle: [0, -9, 7, 0] } },
  },
];

import { type Clip, ease } from '@game/engine';

/** A sight closes in on its fish; then the node at `turning` spins while the whole breathes. */
export const sightClips = (entrance: string, loop: string, turning: string): Clip[] => [
  {
    name: entrance,
    seconds: 0.3,
    easing: ease.quadOut,
    nodes: { '.': { scale: [2.6, 1], opacity: [0, 255] }, [turning]: { angle: [90, 0] } },
  },
  {
    name: loop,
    seconds: 2.4,
    loop: true,
    nodes: { '.': { scale: [1, 0.9, 1, 0.9, 1] }, [turning]: { angle: [0, -360] } },
  },
];

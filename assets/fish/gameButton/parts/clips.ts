import { type Clip, ease } from '@game/engine';

/** Now and then the node at that path gives a little shake. */
export const sway = (name: string, path: string, everySeconds: number): Clip => ({
  name,
  seconds: everySeconds,
  loop: true,
  nodes: {
    [path]: { angle: [0, 9, -8, 5, -3, 0].map((angle, step) => [everySeconds - 0.6 + step * 0.12, angle] as const) },
  },
});

export const throb = (name: string, path: string, by = 0.12): Clip => ({
  name,
  seconds: 0.9,
  loop: true,
  easing: ease.sineInOut,
  nodes: { [path]: { scale: [1, 1 + by, 1] } },
});

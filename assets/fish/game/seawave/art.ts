/*
 * Draws the three layers of a wave, each with a scalloped left edge, a body that fades towards the
 * right and, on two of them, froth.
 */
import { alpha, canvas, circle, path, under } from '@game/assets/art';

const SIZE = [300, 760] as const;
const [WIDTH, HEIGHT] = SIZE;

/** Water from a scalloped edge at `x` to the right. */
function swell(x: number, scallops: number, depth: number, fill: string[]) {
  const step = HEIGHT / scallops;
  // A quadratic curve reaches half as far as its control point. With depth 60 the widest scallop
  // bulges at most 60 * 1.45 / 2 = 43.5, which stays inside the picture because the edge starts at
  // x = 60.
  const edge = Array.from(
    { length: scallops },
    (_, i) => `q${-depth * (1 + 0.45 * Math.sin(i * 2.1))} ${step / 2} 0 ${step}`,
  );
  return path(SIZE, `M${x} 0${edge.join('')}H${WIDTH}V0Z`, { across: fill });
}

/**
 * Sines of the index scatter the bubbles instead of random numbers, so the picture comes out the
 * same each time.
 */
const froth = (count: number, x: number, spread: number, size: number) =>
  Array.from({ length: count }, (_, i) =>
    circle(size * (0.65 + 0.35 * Math.sin(i * 1.7)), '#ffffff', {
      at: [x - WIDTH / 2 + spread * Math.sin(i * 2.6), HEIGHT * ((i + 0.5) / count - 0.5)],
    }),
  );

export default under('/fish/game/seawave/res/', {
  water: canvas(
    SIZE,
    swell(60, 7, 60, ['#c8f7ff', '#5fd8f5 0.25', `${alpha('#27a8e8', 0.9)} 0.55`, alpha('#1b8cc9', 0)]),
  ),
  crest: canvas(
    SIZE,
    swell(50, 11, 44, ['#ffffff', '#ffffff 0.2', `${alpha('#d5f8ff', 0.6)} 0.32`, `${alpha('#d5f8ff', 0)} 0.55`]),
    ...froth(44, 40, 12, 38),
    ...froth(30, 14, 9, 11),
  ),
  foam: canvas(SIZE, swell(50, 9, 50, ['#fff', '#fff 0.14', '#fff0 0.4']), ...froth(36, 80, 34, 12)),
});

import { adjust, layers, mix, path, type Picture, type Point } from '@game/assets/art';

/** Outlines in a box of 30 × 60, rooted in the middle of its lower edge. */
const LEAVES = {
  fin: 'M8 59Q0 26 24 2Q19 22 28 32Q21 38 26 46Q20 50 21 59Z',
  feather: 'M15 59Q1 40 5 18Q8 4 15 1Q25 8 26 24Q26 44 15 59Z',
  blade: 'M8 59L5 22L20 1L26 24L21 30L25 36L21 59Z',
  flame: 'M13 59Q-2 44 7 27Q9 34 12 34Q7 14 21 1Q17 16 25 27Q33 46 13 59Z',
  bolt: 'M12 59L13 37L3 38L20 1L18 25L28 23Z',
  cloud: 'M13 59Q1 52 5 41Q-2 31 7 24Q3 8 16 7Q28 7 25 21Q33 30 24 39Q28 52 13 59Z',
  petal: 'M15 59Q-10 30 15 2Q40 30 15 59Z',
  shard: 'M15 59L5 22L15 1L25 22Z',
  antler: 'M12 59L12 40L2 27L6 24L12 30L11 3L17 2L18 20L25 11L29 15L19 31L19 59Z',
};

export type LeafName = keyof typeof LEAVES;

/** A leaf of that length around its own centre, pointing up. */
export function leaf(name: LeafName, length: number, color: string): Picture {
  const scale = length / 60;
  const fill = [mix(color, '#fff', 0.7), `${color} 0.45`, mix(color, '#000', 0.25)];
  return layers(
    path([30, 60], LEAVES[name], fill, { stroke: mix(color, '#0a0a30', 0.65), strokeWidth: 1.4 / scale, scale }),
    path([30, 60], LEAVES[name], ['#fffa', '#fff0'], { scale: [scale * 0.4, scale * 0.66] }),
  );
}

/** A picture that stands `distance` from `root`, turned `degrees` clockwise from straight up. */
export function radial(picture: Picture, distance: number, degrees: number, root: Point = [0, 0]): Picture {
  return adjust(adjust(picture, { at: [0, distance] }), { rotate: -degrees, at: root });
}

export const bothSides = (right: Picture): Picture => layers(adjust(right, { flip: true }), right);

export const around = (count: number, draw: (degrees: number) => Picture): Picture =>
  layers(...Array.from({ length: count }, (_, index) => draw((360 * index) / count)));

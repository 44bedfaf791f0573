import { Season5PreMapEnum as Place } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import type { Pair } from '@game/engine';

export const MAP_SIZE: Pair = [610, 540];

/** Where borders meet, from the map's top left corner. */
const CORNERS = {
  a: [12, 92],
  b: [82, 26],
  c: [178, 62],
  d: [252, 18],
  e: [336, 44],
  f: [432, 8],
  g: [544, 24],
  h: [592, 92],
  i: [526, 132],
  j: [176, 158],
  k: [326, 152],
  l: [346, 98],
  m: [452, 118],
  n: [440, 204],
  o: [326, 208],
  p: [468, 234],
  q: [598, 172],
  r: [562, 230],
  s: [150, 238],
  t: [26, 266],
  u: [330, 268],
  v: [456, 292],
  w: [212, 292],
  x: [284, 310],
  y: [594, 294],
  z: [566, 350],
  A: [470, 346],
  B: [376, 366],
  C: [384, 446],
  D: [236, 440],
  E: [598, 416],
  F: [540, 488],
  G: [440, 482],
  H: [130, 462],
  I: [42, 404],
  J: [404, 526],
  K: [250, 534],
  L: [138, 516],
} satisfies Record<string, Pair>;

/** The corners of each province, all round. What two of them share is their border. */
const OUTLINES: Record<number, string> = {
  [Place.LIANGZHOU]: 'abcjst',
  [Place.BINGZHOU]: 'cdelkj',
  [Place.YOUZHOU]: 'efghiml',
  [Place.SILI]: 'jkouxws',
  [Place.JIZHOU]: 'klmno',
  [Place.YANZHOU]: 'onpvu',
  [Place.QINGZHOU]: 'miqrpn',
  [Place.YUZHOU]: 'uvABx',
  [Place.XUZHOU]: 'pryzAv',
  [Place.YIZHOU]: 'tswDHI',
  [Place.JINGZHOU]: 'wxBCD',
  [Place.YANGZHOU]: 'BAzEFGC',
  [Place.JIAOZHOU]: 'HDCGJKL',
};

type Corner = keyof typeof CORNERS;
const SWAY = 7;

/** Some points between two corners. They are the same from either end of the border. */
function borderBetween(from: Corner, to: Corner): Pair[] {
  if (from > to) return borderBetween(to, from).toReversed();
  const [[x1, y1], [x2, y2]] = [CORNERS[from], CORNERS[to]];
  const sway = SWAY / Math.hypot(x2 - x1, y2 - y1);
  return [
    [0.3, sway],
    [0.7, -sway],
  ].map(([share, side]) => [x1 + (x2 - x1) * share - (y2 - y1) * side, y1 + (y2 - y1) * share + (x2 - x1) * side]);
}

const cornersOf = (id: number): readonly Pair[] =>
  ([...OUTLINES[id]] as Corner[]).flatMap((corner, index, all) => [
    CORNERS[corner],
    ...borderBetween(corner, all[(index + 1) % all.length]),
  ]);

/** A province's size and its middle, from the map's top left corner. */
export function placeOf(id: number): { size: Pair; middle: Pair } {
  const [xs, ys] = [0, 1].map(axis => cornersOf(id).map(corner => corner[axis]));
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [right, bottom] = [Math.max(...xs), Math.max(...ys)];
  return { size: [right - left, bottom - top], middle: [(left + right) / 2, (top + bottom) / 2] };
}

/** The corners from the province's middle. */
export function outlineOf(id: number): Pair[] {
  const [x, y] = placeOf(id).middle;
  return cornersOf(id).map(corner => [corner[0] - x, corner[1] - y]);
}

/** The middle of the land, which is not that of its box. */
export function heartOf(id: number): Pair {
  const corners = outlineOf(id);
  const [x, y] = [0, 1].map(axis => corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length);
  return [x, y];
}

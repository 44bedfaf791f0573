/** The map of the five regions. It is drawn from the same outlines that take its touches. */

type Point = readonly [x: number, y: number];

/** Where coasts and borders meet, from the middle of the page; y points up. */
const CORNERS = {
  westCape: [-296, 52],
  westBay: [-238, 146],
  northWest: [-112, 172],
  inlet: [-14, 134],
  northCape: [56, 214],
  northEast: [196, 222],
  eastBay: [268, 146],
  eastCape: [318, 52],
  lagoon: [276, -64],
  southEast: [176, -96],
  southCape: [108, -170],
  southWest: [-10, -162],
  cove: [-88, -84],
  westFoot: [-214, -54],
  innerNorth: [10, 94],
  innerEast: [158, 98],
  innerSouthEast: [172, 12],
  innerWest: [-14, 0],
} satisfies Record<string, Point>;
type Corner = keyof typeof CORNERS;

/** In the order of their ids: east, west, south, north and the centre. */
const OUTLINES: Corner[][] = [
  ['innerEast', 'eastBay', 'eastCape', 'lagoon', 'southEast', 'innerSouthEast'],
  ['westCape', 'westBay', 'northWest', 'inlet', 'innerNorth', 'innerWest', 'cove', 'westFoot'],
  ['innerWest', 'innerSouthEast', 'southEast', 'southCape', 'southWest', 'cove'],
  ['inlet', 'northCape', 'northEast', 'eastBay', 'innerEast', 'innerNorth'],
  ['innerNorth', 'innerEast', 'innerSouthEast', 'innerWest'],
];

const STEP = 24;
const WAVE = 7;

/** The wavy line between two corners, without the second. Neighbours get the same one, each from its own side. */
function border(from: Corner, to: Corner): Point[] {
  if (from > to) return [CORNERS[from], ...border(to, from).slice(1).reverse()];
  const [[x, y], [toX, toY]] = [CORNERS[from], CORNERS[to]];
  const length = Math.hypot(toX - x, toY - y);
  const steps = Math.round(length / STEP);
  return Array.from({ length: steps }, (_, i) => {
    const offset = i === 0 ? 0 : WAVE * Math.sin(x + toY + 2.3 * i);
    return [
      x + ((toX - x) * i) / steps - ((toY - y) / length) * offset,
      y + ((toY - y) * i) / steps + ((toX - x) / length) * offset,
    ];
  });
}

export interface Region {
  at: Point;
  size: Point;
  /** From its middle. */
  outline: Point[];
}

export const REGIONS: Region[] = OUTLINES.map(corners => {
  const points = corners.flatMap((corner, i) => border(corner, corners[(i + 1) % corners.length]));
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [left, right, bottom, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const at: Point = [(left + right) / 2, (bottom + top) / 2];
  return { at, size: [right - left, top - bottom], outline: points.map(([x, y]) => [x - at[0], y - at[1]]) };
});

/** The room that a region's picture keeps around it, for its shore and its glow. */
export const SHORE = 16;

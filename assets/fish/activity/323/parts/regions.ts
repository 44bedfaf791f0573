/** The five islands of the regions. Each is drawn from the same outline that takes its touches. */

type Point = readonly [x: number, y: number];

interface Island {
  /** From the middle of the page; y points up. */
  at: Point;
  radii: Point;
  /** Decides how its shore winds. */
  bend: number;
}

/** In the order of their ids: east, west, south, north and the centre. */
const ISLANDS: Island[] = [
  { at: [246, 38], radii: [106, 66], bend: 1 },
  { at: [-196, 76], radii: [122, 76], bend: 2.6 },
  { at: [70, -112], radii: [126, 56], bend: 4 },
  { at: [92, 160], radii: [118, 56], bend: 5.1 },
  { at: [26, 20], radii: [98, 54], bend: 0.2 },
];
const CORNERS = 60;

function shoreOf({ radii: [width, height], bend }: Island): Point[] {
  return Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / CORNERS;
    const reach = 0.92 + 0.05 * Math.sin(3 * angle + bend) + 0.03 * Math.sin(5 * angle + 2 * bend);
    return [width * reach * Math.cos(angle), height * reach * Math.sin(angle)];
  });
}

/** The room that an island's picture keeps around it, for the surf and for what stands on it. */
const MARGIN = 38;

export const REGIONS = ISLANDS.map(island => {
  const { at, radii } = island;
  const size: Point = [2 * (radii[0] + MARGIN), 2 * (radii[1] + MARGIN)];
  return { at, radii, size, outline: shoreOf(island) };
});

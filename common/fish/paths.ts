import { distance, mirrored, ROOM_WIDTH, trackThrough, type Point, type Track } from './curve';

/** A control point of the path table. */
export interface PathPoint {
  readonly X: number;
  readonly Y: number;
}

/** One way through the room with the parallel paths on which a school keeps its shape. */
export interface Route {
  /** Gentle enough for the big fish, which look wrong in a tight bend. */
  readonly calm: boolean;
  /** Path ids: the leader, then pairs of followers further back and further out. */
  readonly lanes: readonly number[];
  /** The leader's path begun further out, so that a long fish is hidden when it appears. */
  readonly longLane: number;
}

/** Control points as x, y, x, y … Wide screens show 125 units more on each side, so the ends lie beyond that. */
const CALM_SHAPES = [
  [-200, 300, 1336, 360],
  [-200, 170, 300, 420, 800, 440, 1336, 230],
  [-200, 500, 400, 520, 700, 130, 1336, 150],
  [-200, 80, 568, 300, 1336, 580],
  [-200, 420, 350, 220, 850, 240, 1336, 450],
  [-200, 450, 380, 540, 760, 400, 1336, 490],
  [-200, 360, 568, 600, 1336, 420],
];
const LIVELY_SHAPES = [
  [-200, 260, 420, 900, 720, -260, 1336, 380],
  [-200, 540, 1150, 640, 1150, 0, -200, 110],
  [180, 730, 260, 60, 860, 60, 960, 730],
  [330, 730, 760, 420, 260, 240, 640, -90],
  [-200, 200, 1250, 760, -100, 760, 1336, 140],
  [760, 730, 700, 330, 300, 260, -200, 330],
  [60, 730, 420, 260, 820, 420, 1336, 110],
  [120, 730, 420, 420, 60, 240, 300, -90],
  [-200, 520, 300, 300, 760, 700, 1336, 440],
];

/** The table's last shapes. The last four run outside the room, for fish that must not be reached. */
const CLOSING_SHAPES = [
  [1456, 1142, 1314, 756, 1128, 652, -246, 552],
  [1540, 1136, 1390, 758, 1214, 638, -192, 144],
  [-314, 964, 326, 504, 842, 616, 1744, 912],
  [-344, 986, 328, 504, 890, 744, 1678, 966],
  [-286, 942, 326, 504, 836, 502, 1776, 838],
  [-224, -100, 164, 152, 414, 468, 408, 1142],
  [-284, -134, 166, 154, 294, 474, -98, 1142],
  [-364, -198, 166, 154, 554, 256, 1762, 316],
  [-326, -166, 166, 154, 918, 664, 1544, 1140],
  [-326, -300, 166, -300, 1544, -300],
  [1374, -422, -252, -422],
  [-326, 1800, 300, 1800, 1544, 1800],
  [1894, 1922, -952, 1922],
];

/** How far each lane lies behind and beside the leader: a school swims as a wedge. */
export const SCHOOL_LANES = [
  [0, 0],
  [55, 40],
  [55, -40],
  [110, 78],
  [110, -78],
  [130, 0],
  [190, 30],
];
const LONG_LANE = [170, 0];
/** From this length on a fish needs a calm route and its long lane. */
export const LONG_FISH = 140;

const toPoints = (shape: number[]): Point[] =>
  Array.from({ length: shape.length / 2 }, (_, i) => ({ x: shape[2 * i], y: shape[2 * i + 1] }));

const turnedAround = ({ x, y }: Point): Point => ({ x: ROOM_WIDTH - x, y });

/** Every shape is swum from both sides and both ways up. */
function reflections(shape: number[]): Point[][] {
  const points = toPoints(shape);
  return [points, points.map(mirrored)].flatMap(way => [way, way.map(turnedAround)]);
}

function direction(from: Point, to: Point): Point {
  const length = distance(from, to);
  return { x: (to.x - from.x) / length, y: (to.y - from.y) / length };
}

const moved = (point: Point, along: Point, by: number): Point => ({
  x: point.x + along.x * by,
  y: point.y + along.y * by,
});

/** A path beside the given one, drawn out at both ends so that it still begins and ends out of sight. */
function lane(points: Point[], [behind, beside]: number[]): Point[] {
  const last = points.length - 1;
  const entry = direction(points[0], points[1]);
  const exit = direction(points[last - 1], points[last]);
  const shifted = points.map((point, i) => {
    const ahead = direction(points[Math.max(0, i - 1)], points[Math.min(last, i + 1)]);
    return moved(point, { x: -ahead.y, y: ahead.x }, beside);
  });
  shifted[0] = moved(shifted[0], entry, -behind);
  shifted[last] = moved(shifted[last], exit, behind + CLEARANCE);
  return shifted;
}

/** A sampled curve stops up to one step short of its end. */
const CLEARANCE = 60;

const table: PathPoint[][] = [];

/** Enters a path and returns its id. */
const enter = (points: Point[]): number =>
  table.push(points.map(({ x, y }) => ({ X: Math.round(x), Y: Math.round(y) }))) - 1;

function routesOf(shapes: number[][], calm: boolean): Route[] {
  return shapes.flatMap(reflections).map(points => ({
    calm,
    lanes: SCHOOL_LANES.map(offset => enter(lane(points, offset))),
    longLane: enter(lane(points, LONG_LANE)),
  }));
}

export const ROUTES: readonly Route[] = [...routesOf(CALM_SHAPES, true), ...routesOf(LIVELY_SHAPES, false)];
CLOSING_SHAPES.map(toPoints).forEach(enter);

/** Control points by path id, as chair 1 sees them. */
export const PATH_TABLE: readonly (readonly PathPoint[])[] = table;

const tracks = new Map<number, Track>();

export function trackOfPath(pathId: number): Track {
  const track = tracks.get(pathId) ?? trackThrough(PATH_TABLE[pathId].map(({ X, Y }) => ({ x: X, y: Y })));
  tracks.set(pathId, track);
  return track;
}

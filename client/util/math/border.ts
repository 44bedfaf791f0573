import { DESIGN, type Point } from '@game/engine';

const TURN = 2 * Math.PI;
const QUARTER = Math.PI / 2;
const AXIS_TOLERANCE = 0.0001;
const BOUNCE_MARGIN = 80;

/**
 * Where a ray meets the border of a rectangle whose left and bottom edges lie at `near`. Angles run clockwise from the
 * right; one outside [0, 2π) meets nothing and gives the origin. `reflected[0]` receives the angle after the bounce.
 */
function meetBorder(
  { x, y }: Point,
  angle: number,
  near: number,
  right: number,
  top: number,
  reflected: number[],
): Point {
  const axis = Math.round(angle / QUARTER);
  if (axis >= 0 && axis < 4 && Math.abs(angle - axis * QUARTER) < AXIS_TOLERANCE) {
    reflected[0] = ((axis + 2) % 4) * QUARTER;
    const edge = [right, near, near, top][axis];
    return axis % 2 === 0 ? { x: edge, y } : { x, y: edge };
  }
  if (!(angle > 0 && angle < TURN)) return { x: 0, y: 0 };

  const dx = Math.cos(angle);
  const dy = -Math.sin(angle);
  const edgeX = dx > 0 ? right : near;
  const edgeY = dy > 0 ? top : near;
  const toSide = (edgeX - x) / dx;
  const toEnd = (edgeY - y) / dy;
  const meetsSide = toSide === toEnd ? dx * dy < 0 : toSide < toEnd;
  if (meetsSide) {
    reflected[0] = (3 * Math.PI - angle) % TURN;
    return { x: edgeX, y: y + dy * toSide };
  }
  reflected[0] = TURN - angle;
  return { x: x + dx * toEnd, y: edgeY };
}

/** Where a fish leaves the screen. Only the right and the top edge move out by the margin. */
export function getTargetPoint(from: Point, angle: number, margin: number): Point {
  return meetBorder(from, angle, 0, DESIGN.width + margin, DESIGN.height + margin, []);
}

/** Where something that bounces next meets the rectangle from (margin, margin) to (right, top). */
export function getBulletTargetPoint(
  from: Point,
  angle: number,
  reflected: number[],
  right = 0,
  top = 0,
  margin = BOUNCE_MARGIN,
): Point {
  return right && top
    ? meetBorder(from, angle, margin, right, top, reflected)
    : meetBorder(from, angle, margin, DESIGN.width - BOUNCE_MARGIN, DESIGN.height - BOUNCE_MARGIN, reflected);
}

/** Where something that bounces next meets the screen's border, less a margin on every side. */
export function getCannonSkillTargetPoint(from: Point, margin: number, angle: number, reflected: number[]): Point {
  return meetBorder(from, angle, margin, DESIGN.width - margin, DESIGN.height - margin, reflected);
}

/** The paths of formations. The follower mirrors lines for chair 0; special paths are made in the player's view. */

import { Direction, WALL_END } from '@game/common/fish/formations';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { GameServerArrayFish as Member } from '@game/common/proto';
import { MathUtil } from '@game/client/util/MathUtil';
import type { Point } from '@game/engine';
import { headingInOwnView, inOwnView } from '../ownView';
import { exitPoint } from './exitPoint';
import { Path } from './Path';

const EXIT_MARGIN = 100;
const RING_MARGIN = 200;
const STEPS_IN_A_CIRCLE = 300;
const BOMB_LIFT = 100;
const WAIT_SECONDS = { loner: 30, dart: 12, column: 20 };

const ROW_ENDS: Partial<Record<number, number>> = {
  [Direction.RIGHT]: WALL_END.RIGHT,
  [Direction.LEFT]: WALL_END.LEFT,
};
/** By direction: the heights at which a fish that swims down or up starts, stops twice and ends. */
const COLUMN_STOPS: Readonly<Record<number, number[] | undefined>> = {
  [Direction.DOWN]: [650, 560, 100, -10],
  [Direction.UP]: [-10, 100, 560, 650],
};

/** Each point faces the next; the last keeps the heading of the one before. */
function headingsAlong(points: Point[]): number[] {
  const headings = points.slice(1).map((next, i) => MathUtil.getCannoHdAngl(points[i], next, true));
  return [...headings, headings[headings.length - 1]];
}

function waitThenLeave(start: Point, fishAngle: number, time: number): Path {
  const point = inOwnView(start);
  const angle = headingInOwnView(fishAngle);
  return Path.createSpecilPathOne([
    { point, angle, time },
    { point: exitPoint(point, angle, EXIT_MARGIN), angle },
  ]);
}

export function wallPath({ fishX: x, fishY: y }: Member, direction: number): Path {
  const end = ROW_ENDS[direction];
  return end === undefined ? Path.through({ x, y }) : Path.through({ x, y }, { x: end, y });
}

export function ringPath(centre: Point, share: number): Path {
  return Path.through(centre, exitPoint(centre, 360 * share, RING_MARGIN));
}

/** The path of a fish that is alone of its kind among the circles. */
export function lonerPath({ fishX: x, fishY, fishAngle, fishType }: Member): Path {
  const y = fishType === FISHNAMETYPE.ALLSCREENBOMFISH ? fishY + BOMB_LIFT : fishY;
  return waitThenLeave({ x, y }, fishAngle, WAIT_SECONDS.loner);
}

/** A path that makes `turns` rounds of the fish's circle and then leads straight out. */
export function circlePath({ circleX, circleY, radius, fishAngle }: Member, turns: number): Path {
  const steps = Math.round(STEPS_IN_A_CIRCLE * turns);
  const points = Array.from({ length: steps }, (_, k) => {
    const theta = MathUtil.angleToHd(fishAngle) + (2 * Math.PI * turns * (k + 1)) / steps;
    return inOwnView({ x: circleX - radius * Math.cos(theta), y: circleY + radius * Math.sin(theta) });
  });
  const round = headingsAlong(points).map((angle, k) => ({ point: points[k], angle }));
  const { point, angle } = round[steps - 1];
  return Path.createSpecilPathOne([...round, { point: exitPoint(point, angle, EXIT_MARGIN), angle }]);
}

export function dartPath({ fishX: x, fishY: y, fishAngle }: Member): Path {
  return waitThenLeave({ x, y }, fishAngle, WAIT_SECONDS.dart);
}

export function crossingPath(member: Member, direction: number): Path | null {
  if (direction in ROW_ENDS) return wallPath(member, direction);
  const points = COLUMN_STOPS[direction]?.map(y => inOwnView({ x: member.fishX, y }));
  if (!points) return null;
  const stops = headingsAlong(points).map((angle, i) => ({ point: points[i], angle, time: i && WAIT_SECONDS.column }));
  return Path.createSpecilPathOne(stops);
}

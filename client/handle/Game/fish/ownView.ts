import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import type { Point } from '@game/engine';

/** The server speaks in chair 1's view. The player in chair 0 sees the room mirrored, his own seat at the bottom. */
export const isViewMirrored = (): boolean => GameUtil.userInfo.chairId === 0;

/** Turns a point from the server's view into the player's, or back. */
export const inOwnView = (point: Point): Point => (isViewMirrored() ? MathUtil.flipY(point) : point);

/** The same for a heading; `turn` is the full turn of its unit. */
export const headingInOwnView = (angle: number, turn = 360): number =>
  isViewMirrored() ? (turn - angle) % turn : angle;

/** What a species shows of its worth once it has been released. */

import { open } from '@game/client/util/shorthands';
import type { Fish } from '../../fish/Fish';
import { resultViewOf, WHEEL_AFTER_RESULT } from '../results/resultViews';

export type Payout = (fish: Fish, chairId: number) => unknown;

export const nothing: Payout = () => {};

export const wheel: Payout = (fish, chairId) => fish.showTurntable(chairId);

/** For a kind that pays through a play, unless a skill or a robot has caught it. */
export const wheelUnlessPlayed: Payout = (fish, chairId) => fish.fishScore > 0 && wheel(fish, chairId);

export const result: Payout = (fish, chairId) => {
  const { fishType: kind, fishScore: score } = fish;
  open(resultViewOf(kind), WHEEL_AFTER_RESULT.has(kind) ? { score, callback: () => wheel(fish, chairId) } : score);
};

/** For a result view that grows with the fish's multiple. */
export const stagedResult: Payout = ({ fishType, fishScore, fishMult }) =>
  open(resultViewOf(fishType), { score: fishScore, fishmutiple: fishMult });

import { RACE_LENGTH, SEGMENT_SECONDS, SEGMENTS, slowed } from '@game/common/data/fishRace';
import { range } from '@game/common/range';
import type { Dice } from '../../../core/Dice';

export type Plan = readonly number[];

/** A hit that slows a fish. `place` is the place in which the fish arrives, from 0. */
export interface Hit {
  place: number;
  segment: number;
  amount: number;
}

/** Between which seconds the fish of each place arrives. */
const ARRIVALS = [
  [19.9, 19.95],
  [20.15, 20.3],
  [20.35, 20.5],
  [20.55, 20.7],
] as const;
/** A client can show the payout only if the winner arrives between these seconds. */
const [EARLIEST_WIN, LATEST_WIN] = [19.6, 20.3];
const LEAST_LEAD_SECONDS = 0.04;
/** By how many segments a client's race may start after the server's. */
const LAGS = [0, 1, 2];

const CRUISE = 820;
/** The speeds of the first segments, as shares of the cruising speed. */
const RUN_UP = [0.35, 0.7];
/** After so many segments each fish has another position in the field, at most so far from its middle. */
const [SPURT_SEGMENTS, SPREAD] = [5, 180];

function distanceAfter(plan: Plan, seconds: number): number {
  const whole = Math.min(SEGMENTS - 1, Math.floor(seconds / SEGMENT_SECONDS));
  const run = plan.slice(0, whole).reduce((sum, speed) => sum + speed * SEGMENT_SECONDS, 0);
  return run + plan[whole] * (seconds - whole * SEGMENT_SECONDS);
}

export function arrivalOf(plan: Plan): number {
  let left = RACE_LENGTH;
  let entry = 0;
  while (entry < SEGMENTS - 1 && plan[entry] * SEGMENT_SECONDS < left) left -= plan[entry++] * SEGMENT_SECONDS;
  return entry * SEGMENT_SECONDS + left / plan[entry];
}

function drawPlan(dice: Dice, arrival: number): number[] {
  const leads = [0, ...range(2, SEGMENTS / SPURT_SEGMENTS).map(() => dice.between(-SPREAD, SPREAD)), 0];
  const speeds = range(0, SEGMENTS - 1).map(entry => {
    const spurt = Math.floor(entry / SPURT_SEGMENTS);
    const gain = (leads[spurt + 1] - leads[spurt]) / (SPURT_SEGMENTS * SEGMENT_SECONDS);
    return (CRUISE + gain) * (RUN_UP[entry] ?? 1);
  });
  const fit = RACE_LENGTH / distanceAfter(speeds, arrival);
  return speeds.map(speed => Math.round(speed * fit));
}

/** The plans of a race in which the lead changes hands. The winner's plan is the first. */
export const drawPlans = (dice: Dice): number[][] =>
  ARRIVALS.map(([from, to]) => drawPlan(dice, dice.between(from, to)));

/** Whether a client that slows the fish by its own hits would still see the right winner, and on time. */
export function withstands(plans: readonly Plan[], hits: readonly Hit[]): boolean {
  return LAGS.every(lag => {
    const bent = [...plans];
    for (const { place, segment, amount } of hits) bent[place] = slowed(bent[place], segment - lag, amount);
    const [winner, ...others] = bent.map(arrivalOf);
    const isOnTime = winner >= EARLIEST_WIN && winner <= LATEST_WIN;
    return isOnTime && winner + LEAST_LEAD_SECONDS < Math.min(...others) && Math.min(...bent.flat()) > 0;
  });
}

import { clamp, distance, lerp, type Point } from '@game/engine';

const COINS_BY_RATIO = [
  [100, 10],
  [50, 8],
  [30, 6],
  [20, 5],
  [10, 4],
  [5, 3],
] as const;
const FEWEST_COINS = 2;
/** More coins ring higher: by a fourth, a fifth or an octave, which agree with the music. */
const PITCH_BY_COUNT = [
  [10, 2],
  [6, 3 / 2],
  [4, 4 / 3],
] as const;
const LONGEST_TRAIL = 20;
const COIN_SPEED = 300;

/** How many coins a win of `score` with a cannon of that multiple shows. */
export function getCoinCount(score: number, multiple: number): number {
  return COINS_BY_RATIO.find(([ratio]) => score / multiple >= ratio)?.[1] ?? FEWEST_COINS;
}

export const pitchOfCoins = (count: number): number => PITCH_BY_COUNT.find(([least]) => count >= least)?.[1] ?? 1;

export function getJbpGoldCount(jackpot: number, multiple: number): number {
  return clamp(Math.floor(jackpot / multiple), 3, 15);
}

/** A queue of coins behind `start`, pointing away from `end`, a tenth of the way apart. */
export function getStartPostionArray(start: Point, end: Point, count: number): Point[] {
  return Array.from({ length: Math.min(count, LONGEST_TRAIL) }, (_, place) => ({
    x: lerp(start.x, end.x, -place / 10),
    y: lerp(start.y, end.y, -place / 10),
  }));
}

export const travelSeconds = (from: Point, to: Point): number => distance(from, to) / COIN_SPEED;

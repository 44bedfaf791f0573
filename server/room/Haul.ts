import type { Bullet } from './Magazine';
import type { Fish } from './Sea';

export interface CaughtFish {
  readonly fish: Fish;
  /** What the catcher is paid for it. */
  score: number;
  /** What it adds to the catcher's prize pool. */
  toPrizePool: number;
}

/** What one bullet brought in. */
export interface Haul {
  readonly bullet: Bullet;
  /** The fish that was hit, then those that it took along. */
  readonly fish: readonly CaughtFish[];
  /** The skill energy to report, where the seat has any. */
  cannonEnergy?: number;
}

export const scoreOfHaul = (haul: Haul): number => haul.fish.reduce((sum, caught) => sum + caught.score, 0);

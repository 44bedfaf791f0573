import type { Draft, GameServerFishCatchFishResp, GameServerFishFishState } from '@game/common/proto';
import type { Bullet } from './Magazine';
import type { Right } from './Rights';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** A paid bullet has touched a fish. */
export interface Hit {
  readonly bullet: Bullet;
  readonly fish: Fish;
  /** Multiplies the chance of a catch: 0 spares the fish, `Infinity` makes sure of it. */
  luck: number;
}

/** Decides a hit instead of the dice. If the fish dies, the rule calls `land`. */
export type HitRule = (seat: Seat, hit: Hit) => void;

export interface CaughtFish {
  readonly fish: Fish;
  /**
   * The beans that the fish stands for: its worth at the multiple that was paid for it, or its share of a missile's
   * beans. Everything that counts catches by beans uses this.
   */
  readonly value: number;
  /** What the catcher is paid for the fish now. Luck may add to it. A play that pays later sets it to 0. */
  score: number;
  /** What the fish adds to the catcher's prize pool. */
  toPrizePool: number;
  /** More fields of its entry in the result. */
  readonly reply: Draft<GameServerFishFishState>;
}

/** What one bullet or one claim has caught. */
export interface Haul {
  readonly bullet: Bullet;
  /** The right by which the fish were claimed, if no bullet was paid for them. */
  readonly right?: Right;
  /** The fish that was hit, and then those that it took along. */
  readonly fish: readonly CaughtFish[];
  /** False if the wallet gets nothing though the scores show: they are points, or a play pays them later. */
  isCredited: boolean;
  /** The skill energy to report, if the seat has any. */
  cannonEnergy?: number;
  /** More fields of the result. */
  readonly reply: Draft<GameServerFishCatchFishResp>;
}

/** Whether a fish may begin its play now. A skill's catch, or one during another play, pays the plain worth instead. */
export const mayBeginPlay = ({ holds }: Seat, { right }: Haul): boolean => !right && !holds.isBusy;

export const worthOfHaul = ({ fish }: Pick<Haul, 'fish'>): number =>
  fish.reduce((sum, { fish: { species } }) => sum + species.worth, 0);

export const valueOfHaul = ({ fish }: Pick<Haul, 'fish'>): number => fish.reduce((sum, { value }) => sum + value, 0);

/** The points of a haul in a contest. A skin's skill may have been charged by dearer shots than the room's. */
export const contestScoreOf = ({ room }: Seat, haul: Haul): number =>
  Math.min(valueOfHaul(haul), worthOfHaul(haul) * Math.max(...room.kind.multiples));

export const scoreOfHaul = ({ fish }: Pick<Haul, 'fish'>): number => fish.reduce((sum, { score }) => sum + score, 0);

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

/** Decides a hit in place of the dice. To let the fish die, it calls `land`. */
export type HitRule = (seat: Seat, hit: Hit) => void;

export interface CaughtFish {
  readonly fish: Fish;
  /**
   * The beans that it stands for: its worth at the multiple that was paid for it, or its share of a missile's beans. All
   * that counts catches by beans goes by this.
   */
  readonly value: number;
  /** What the catcher is paid for it now. Luck may add to it, and a play that pays later takes it. */
  score: number;
  /** What it adds to the catcher's prize pool. */
  toPrizePool: number;
  /** More fields of its entry in the result. */
  readonly reply: Draft<GameServerFishFishState>;
}

/** What one bullet or one claim brought in. */
export interface Haul {
  readonly bullet: Bullet;
  /** What it was claimed by, where no bullet was paid. */
  readonly right?: Right;
  /** The fish that was hit, then those that it took along. */
  readonly fish: readonly CaughtFish[];
  /** False shows the scores and leaves the wallet alone: they are points, or a play pays them later. */
  isCredited: boolean;
  /** The skill energy to report, where the seat has any. */
  cannonEnergy?: number;
  /** More fields of the result. */
  readonly reply: Draft<GameServerFishCatchFishResp>;
}

/** Whether a fish that has a play may begin it now. A skill's catch, and one beside another play, pays the plain worth. */
export const mayBeginPlay = ({ holds }: Seat, { right }: Haul): boolean => !right && !holds.isBusy;

export const worthOfHaul = ({ fish }: Pick<Haul, 'fish'>): number =>
  fish.reduce((sum, { fish: { species } }) => sum + species.worth, 0);

export const valueOfHaul = ({ fish }: Pick<Haul, 'fish'>): number => fish.reduce((sum, { value }) => sum + value, 0);

/** What a contest counts. A skin's skill pays by the shots that charged it, which may be dearer than the room's. */
export const contestScoreOf = ({ room }: Seat, haul: Haul): number =>
  Math.min(valueOfHaul(haul), worthOfHaul(haul) * Math.max(...room.kind.multiples));

export const scoreOfHaul = ({ fish }: Pick<Haul, 'fish'>): number => fish.reduce((sum, { score }) => sum + score, 0);

import { RankAwardType } from '@game/common/data/northSea';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { prizeAt, type Prizes } from '../../../families/rank';
import { RANKED_PLACES, type Standing } from './Battle';

const [diamonds, locks, lamps] = [PropId.DIAMOND, PropId.LOCK, PropId.LAMP].map(amountOf);

export const MULTIPLES = [500, 1000, 2000, 5000];

/** What an attack at the least multiple wins. On average, this is its price less what any hit loses. */
const SPOILS = [
  { award: score(150), weight: 41 },
  { award: score(400), weight: 31 },
  { award: score(800), weight: 19 },
  { award: score(1500), weight: 6 },
  { award: diamonds(1), weight: 2 },
  { award: locks(1), weight: 0.7 },
  { award: score(15_000), weight: 0.3, superAward: true },
];

/** What an attack wins at a multiple. Each has ids of its own, since a shot may land when another one shows. */
export const spoilsAt = (multiple: number) =>
  SPOILS.map(({ award, ...spoil }, index) => ({
    ...spoil,
    id: multiple * 10 + index,
    award: { id: award.id, count: (award.count * multiple) / MULTIPLES[0] },
  }));

const PRIZES: Prizes = [
  [1, score(100_000), diamonds(40), lamps(2)],
  [2, score(60_000), diamonds(25), lamps(1)],
  [3, score(40_000), diamonds(15)],
  [RANKED_PLACES, score(10_000), locks(2)],
];
export const KILLERS_PRIZE: readonly Award[] = [{ id: PropId.BRASS_MISSILE, count: 1 }];
const PRIZE_FOR_TAKING_PART: readonly Award[] = [locks(1)];

/** What a fighter's place brings. Places are paid only if the monster has fallen. */
export function rankAwardTypeOf({ rank, points }: Standing, hasFallen: boolean): number {
  if (points < 1) return RankAwardType.NONE;
  return hasFallen && rank > 0 ? RankAwardType.PLACE : RankAwardType.TAKING_PART;
}

/** The prize for a standing, as the letter brings it and the next battle's page reports it. The last hit's is extra. */
export function prizeOf(standing: Standing, hasFallen: boolean): readonly Award[] {
  const type = rankAwardTypeOf(standing, hasFallen);
  if (type === RankAwardType.NONE) return [];
  return type === RankAwardType.PLACE ? prizeAt(standing.rank, PRIZES) : PRIZE_FOR_TAKING_PART;
}

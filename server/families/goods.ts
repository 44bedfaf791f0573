import { propRecordOf } from '@game/common/data/catalogue';
import { amountOf, type Award, PropId } from '@game/common/data/props';
import { props as artifactProps } from '@game/common/props/artifacts';

/** The short ways to write the props that most gifts hold. */
export const diamonds = amountOf(PropId.DIAMOND);
export const locks = amountOf(PropId.LOCK);
export const freezes = amountOf(PropId.FREEZE);
export const lamps = amountOf(PropId.LAMP);
export const lasers = amountOf(PropId.DOUBLE_LASER);
export const chests = amountOf(PropId.LUCKY_CHEST);
export const brassMissiles = amountOf(PropId.BRASS_MISSILE);
export const silverMissiles = amountOf(PropId.SILVER_MISSILE);
export const goldMissiles = amountOf(PropId.GOLD_MISSILE);

/** What a prop is worth, in beans. These are the props that packs usually hold. */
const WORTH = new Map<number, number>([
  [PropId.SCORE, 1],
  [PropId.DIAMOND, 400],
  [PropId.LOCK, 300],
  [PropId.FREEZE, 300],
  [PropId.QUICK_BULLET, 500],
  [PropId.LAMP, 500],
  // The lamp always calls a pirate ship, whose cargo is worth more than all the shots at the ship.
  [PropId.ADVANCED_LAMP, 8000],
  [PropId.DOUBLE_LASER, 2000],
  [PropId.FOURFOLD_LASER, 4000],
  [PropId.LUCKY_CHEST, 26_000],
  [PropId.HOUSE_CARD, 2000],
  [PropId.MATCH_CARD, 2000],
  [PropId.TREASURE_CARD, 2000],
  [PropId.SPAR, 100],
  [PropId.BRASS_MISSILE, 5000],
  [PropId.SILVER_MISSILE, 15_000],
  [PropId.GOLD_MISSILE, 40_000],
  [PropId.PLATINUM_MISSILE, 80_000],
  [PropId.NUCLEAR_MISSILE, 120_000],
  [PropId.ROSEFINCH_MISSILE, 200_000],
  [artifactProps.ROUGH_STONE.id, 1500],
  [artifactProps.FINE_STONE.id, 7500],
  [artifactProps.PURE_STONE.id, 30_000],
  [artifactProps.STAR_SAND.id, 8000],
]);

export const beansOf = (awards: readonly Award[]): number =>
  awards.reduce((sum, { id, count }) => sum + (WORTH.get(id) ?? 0) * count, 0);

/** The worth in beans of props that serve in one event only. They sell for half of it. */
export const ownBeansOf = (awards: readonly Award[]): number =>
  awards.reduce((sum, { id, count }) => sum + (WORTH.has(id) ? 0 : 2 * (propRecordOf(id)?.sellprice ?? 0)) * count, 0);

/** What the awards are worth in tickets. */
export const worthOf = (awards: readonly Award[]): number => Math.round((beansOf(awards) + ownBeansOf(awards)) / 1000);

/**
 * What a pack would cost without its discount, in tickets; its price in tenths of that; and its worth in percent of its
 * price. Every old price and every gain that a player reads comes from here.
 */
export function discountOf({ price, awards }: { price: number; awards: readonly Award[] }) {
  const oldPrice = worthOf(awards);
  return { oldPrice, discount: Math.round((10 * price) / oldPrice), fanLi: Math.round((100 * oldPrice) / price) };
}

import type { SavedStates } from '../accounts/PlayerRecord';
import type { Field } from '../company/Company';
import type { World } from '../core/World';

/** The numbers of before, by how their names begin. Of a board they are the best and the least that its made-up players reach. */
const NUMBERS: Record<string, readonly number[]> = {
  'seasonRank.grades': [100, 5000, 15_000, 30_000, 60_000],
  'seasonRank.rank': [130_000, 300],
  'templePrayers.rank': [20_000, 100],
  'wineDrinking.rank': [25_000, 100],
  'threeVisits.rank': [12_000, 100],
  'redCliffs.rank': [20_000, 100],
  'campMarch.camp': [8000, 40],
  'provinceWar.rank': [30_000, 200],
  'provinceWar.place': [4000, 50],
  'meritWar.prices': [40, 50, 60],
  'meritWar.merit1': [7200, 100],
  'meritWar.merit2': [6000, 100],
  'meritWar.merit3': [5000, 100],
  'activity427.needs': [1000, 5000, 20_000, 100_000],
  'activity427.throne1': [6000, 150],
  'activity427.throne2': [18_000, 450],
  'activity427.throne3': [52_000, 1300],
  'activity427.throne4': [80_000, 2000],
  'campMelee.manual': [10],
  'campMelee.rank': [2000, 30],
  'dragonTreasure.rank': [6000, 40],
};

/**
 * Call it before anything else touches what was saved. An earlier version has left no such note, but the day that it had
 * yet to settle, which is the last that began by its numbers.
 */
export function noteEarlierDays(states: SavedStates): void {
  states.earlierRuns ??= { day: states.calendar?.day ?? -1, value: {} };
}

/**
 * Until 18 January 2027: a day, a season or a league ends by the numbers with which it began. Then this file can go, and
 * what its callers pass as `present` is enough.
 */
export function numbersIn(
  { sharedStates }: World,
  firstDay: number,
  name: string,
  present: readonly number[],
): readonly number[] {
  const isEarlier = firstDay <= sharedStates.earlierRuns.day;
  const earlier = isEarlier && Object.keys(NUMBERS).find(start => name.startsWith(start));
  return earlier ? NUMBERS[earlier] : present;
}

/** The same for a board's made-up players. */
export function fieldIn(world: World, firstDay: number, topic: string, present: Field): Field {
  const [best, least] = numbersIn(world, firstDay, topic, [present.best, present.least]);
  return { ...present, best, least };
}

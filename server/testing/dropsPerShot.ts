import type { Award } from '@game/common/data/props';
import type { Drop } from '../families/Drops';
import type { Fish } from '../room/Sea';
import type { Seat } from '../room/Seat';

/** What a drop brings on average for each shot at that fish. Drops of certain kinds of fish don't count. */
export function dropsPerShot({ kinds, chance, awards }: Drop, fish: Fish, seat: Seat): Award[] {
  if (kinds || typeof chance === 'number' || typeof awards === 'function') return [];
  const { worth } = fish.species;
  const times = chance(fish, seat, worth * seat.multiple) / worth;
  const weights = awards.reduce((sum, { weight = 1 }) => sum + weight, 0);
  return awards.map(({ id, count, weight = 1 }) => ({ id, count: (times * count * weight) / weights }));
}

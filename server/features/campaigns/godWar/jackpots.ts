import { DAY_MS, firstDayOfWeek, startOfDay } from '@game/common/days';
import type { Kit } from '../../../feature';
import { stakeOf } from '../../../room/Magazine';
import type { Camp, Camps } from './camps';

const SEED = 2_000_000;
const HEAD_START = 600_000;
const PER_SECOND = 4;
const SHARE_OF_STAKES = 0.01;
/** The share of a jackpot that a won attack takes. */
const LOOT_SHARE = 0.01;

/** Each camp's jackpot of the week. Shots in its room feed it, and a lost fight moves a part to the other camp's. */
export function keepJackpots({ world, when, shared }: Kit, { camps, campAt, enemyOf }: Camps) {
  const gains = shared(() => ({ byCamp: camps.map(() => world.dice.integer(0, HEAD_START)) }), {
    key: 'jackpots',
    per: 'week',
  });
  const monday = () => startOfDay(firstDayOfWeek(world.today()));

  const add = ({ number }: Camp, amount: number) => (gains().byCamp[number - 1] += amount);
  const of = ({ number }: Camp) =>
    Math.floor(SEED + (PER_SECOND * (world.calendar.now() - monday())) / 1000 + gains().byCamp[number - 1]);

  when(
    'fire',
    (seat, shot) => {
      const camp = campAt(seat);
      if (camp) add(camp, stakeOf(shot) * SHARE_OF_STAKES);
    },
    { robots: true },
  );

  return {
    of,
    all: () => camps.map(of),
    secondsLeft: () => Math.ceil((monday() + 7 * DAY_MS - world.clock.now()) / 1000),
    /** Moves beans to the jackpot of the camp that has won an attack, and returns how many. */
    raid(winner: Camp): number {
      const loot = Math.floor(of(enemyOf(winner)) * LOOT_SHARE);
      add(winner, loot);
      add(enemyOf(winner), -loot);
      return loot;
    },
  };
}

export type Jackpots = ReturnType<typeof keepJackpots>;

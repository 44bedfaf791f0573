import { dateTimeText, startOfDay } from '@game/common/days';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { itemOf } from './awards';
import type { Chance } from './chances';

const RECORDS_KEPT = 30;
const MADE_UP_WINNERS = 8;
/** A prize below this weight is rare, and everybody is told when it is won. */
const RARE_WEIGHT = 1.5;

interface Win {
  nickname: string;
  awardTime: string;
  itemId: number;
  itemCount: number;
}

export const isRare = ({ weight }: Chance): boolean => weight < RARE_WEIGHT;

/** What the two rings of prizes share: a draw, each player's records, and everybody's rare wins. */
export function ringDraws({ world, name, state, shared }: Kit) {
  const recordsOf = state(() => ({ wins: [] as Win[] }), { key: 'records' });
  const news = shared(() => ({ wins: [] as Win[] }), { key: 'news' });

  function note({ wins }: { wins: Win[] }, win: Win): void {
    wins.unshift(win);
    wins.splice(RECORDS_KEPT);
  }

  return {
    /** Pays one prize of the ring, and returns its cell. */
    draw(player: Player, ring: readonly Chance[]) {
      const won = world.dice.weighted(ring);
      player.wallet.give({ id: won.id, count: won.count });
      const win = { ...itemOf(won), nickname: player.record.nickname, awardTime: dateTimeText(world.clock.now()) };
      note(recordsOf(player), win);
      if (isRare(won)) note(news(), win);
      return { ...itemOf(won), index: ring.indexOf(won) };
    },

    recordsOf: (player: Player) => recordsOf(player).wins,

    /** The rare wins of all players, the latest first, and then those of made-up players, who won them yesterday. */
    rareWins(ring: readonly Chance[]): Win[] {
      const dice = world.company.dice(name);
      const madeUp = world.company.some(name, MADE_UP_WINNERS).map(({ nickname }, index) => ({
        ...itemOf(dice.pick(ring.filter(isRare))),
        nickname,
        awardTime: dateTimeText(startOfDay(world.today()) - (index + dice.between(0, 1)) * 5_000_000),
      }));
      return [...news().wins, ...madeUp].slice(0, RECORDS_KEPT);
    },
  };
}

import type { Award } from '@game/common/data/props';
import type { Period } from '../calendar/Calendar';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import { merged } from './awards';

interface Allowance {
  key: string;
  per: Period;
  /** All that the player is entitled to in this period. An award with a count of 0 is nothing. */
  awardsOf(player: Player): readonly Award[];
}

/** What a player gets once in each period. If he rises during it and is entitled to more, he claims the difference. */
export function allowance(kit: Kit, { key, per, awardsOf }: Allowance) {
  const bookOf = kit.state(() => ({ taken: [] as readonly Award[] }), { key, per });

  function dueTo(player: Player): Award[] {
    const taken = bookOf(player).taken.map(({ id, count }) => ({ id, count: -count }));
    return merged([...awardsOf(player), ...taken]).filter(({ count }) => count > 0);
  }

  /** Marks what is due as taken, and returns it. */
  function settle(player: Player): Award[] {
    const awards = dueTo(player);
    bookOf(player).taken = merged([...bookOf(player).taken, ...awards]);
    return awards;
  }

  /** Like `settle`, but refuses when nothing is due. The caller hands the awards over. */
  function claim(player: Player): Award[] {
    const hasTaken = bookOf(player).taken.length > 0;
    const awards = settle(player);
    if (awards.length === 0) throw new Refusal(hasTaken ? '您已经领取过了' : Refusal.NOT_DUE);
    return awards;
  }

  return {
    isDue: (player: Player) => dueTo(player).length > 0,
    /** For a page: what is due, or else what has been taken. */
    shownTo(player: Player): readonly Award[] {
      const due = dueTo(player);
      return due.length > 0 ? due : awardsOf(player).filter(({ count }) => count > 0);
    },
    settle,
    claim,
    take(player: Player): Award[] {
      const awards = claim(player);
      player.wallet.give(...awards);
      return awards;
    },
  };
}

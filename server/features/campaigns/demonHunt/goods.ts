import { amountOf, type Award } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import type { Player } from '../../../accounts/Player';
import { diamonds } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { type Kit, Refusal } from '../../../feature';

export const pills = amountOf(props.PILL.id);
export const points = amountOf(props.POINT.id);
export const credit = amountOf(props.CREDIT.id);
export const stones = amountOf(props.STONE.id);
export const drawTickets = amountOf(props.TICKET.id);

export const costOf = ({ wallet }: Player, { id, count }: Award) => ({
  itemId: id,
  ownedCount: wallet.count(id),
  costCount: count,
});

interface DailySale {
  /** In diamonds. */
  price: number;
  limit: number;
  /**
   * For what is no prop, which he could sell: how many purchases' worth is still unused when the event ends, and is taken
   * off him for its price.
   */
  takeUnused?(player: Player): number;
}

/** Something that diamonds buy a few times a day. */
export function dailySale(kit: Kit, key: string, { price, limit, takeUnused }: DailySale) {
  const todayOf = kit.state(() => ({ bought: 0 }), { key, per: 'day' });

  function charge(player: Player): void {
    if (todayOf(player).bought >= limit) throw new Refusal('购买失败，已达到购买上限');
    player.wallet.take(diamonds(price));
    todayOf(player).bought++;
  }

  if (takeUnused)
    mailLeftovers(kit, undefined, player => {
      const paid = Math.round(price * takeUnused(player));
      return paid > 0 ? [diamonds(paid)] : [];
    });

  return { price, limit, charge, bought: (player: Player) => todayOf(player).bought };
}

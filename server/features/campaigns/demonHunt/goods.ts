/*
 * Builds the goods of the demon hunt campaign and a small helper for daily purchases. Each amount
 * builder turns a count into an award for one prop, and the same awards serve as prices, prizes
 * and shop costs in the campaign's other modules.
 */
import { amountOf, type Award } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import type { Player } from '../../../accounts/Player';
import { diamonds } from '../../../families/goods';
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

/** Something that diamonds buy a few times a day. */
export function dailySale(kit: Kit, key: string, { price, limit }: { price: number; limit: number }) {
  const todayOf = kit.state(() => ({ bought: 0 }), { key, per: 'day' });

  // Takes the diamonds and counts the purchase, but hands nothing over: the caller gives the goods
  // afterwards. The count rises last, so a payment that throws uses up no purchase.
  function charge(player: Player): void {
    if (todayOf(player).bought >= limit) throw new Refusal('购买失败，已达到购买上限');
    player.wallet.take(diamonds(price));
    todayOf(player).bought++;
  }

  return { price, limit, charge, bought: (player: Player) => todayOf(player).bought };
}

import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { answerWithAwards, multiplied, type Family } from './awards';

export interface Offer {
  id: number;
  cost: readonly Award[];
  awards: readonly Award[];
  limit?: number;
}

interface Exchange<Row> extends Family {
  offers: readonly Row[];
  /** Whether the limits are per day. */
  daily?: boolean;
}

/** Props for props, each offer up to its limit. */
export function exchange<Row extends Offer>(kit: Kit, { key = 'exchange', command, offers, daily }: Exchange<Row>) {
  const countsOf = kit.state((): Record<number, number> => ({}), { key, per: daily ? 'day' : 'life' });

  const rows = (player: Player) => offers.map(offer => ({ ...offer, bought: countsOf(player)[offer.id] ?? 0 }));

  function trade(player: Player, id: number, times = 1): Award[] {
    const offer = rows(player).find(row => row.id === id);
    if (!offer) throw new Refusal('商品不存在');
    if (offer.bought + times > (offer.limit ?? Infinity)) throw new Refusal('已达兑换上限');
    const awards = multiplied(offer.awards, times);
    player.wallet.take(...multiplied(offer.cost, times));
    player.wallet.give(...awards);
    countsOf(player)[id] = offer.bought + times;
    return awards;
  }

  answerWithAwards(kit, command, trade);
  return { rows, trade };
}

import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';
import { type Family, type Give, giveToWallet, multiplied } from './awards';
import { areUseless } from './ofUse';

export interface Offer {
  id: number;
  cost: Award | readonly Award[];
  awards: readonly Award[];
  limit?: number;
  /** The player gets one of the awards, named by its prop's id, and not all of them. */
  isChoice?: boolean;
}

/** Props for props, each offer up to its limit. */
export function exchange<Row extends Offer>(
  kit: Kit,
  {
    key = 'exchange',
    per,
    offers,
    give = giveToWallet,
    isOpen = () => true,
    extra,
  }: Family & {
    offers: readonly Row[];
    give?: Give;
    /** What an offer asks of the player besides its props, as points. */
    isOpen?(player: Player, offer: Row): boolean;
    /** By how much each limit is higher for the player. */
    extra?(player: Player): number;
  },
) {
  const countsOf = kit.state((): Record<number, number> => ({}), { key, per });

  const offersTo = (player: Player): readonly Row[] =>
    extra ? offers.map(offer => ({ ...offer, limit: offer.limit && offer.limit + extra(player) })) : offers;

  const boughtBy = (player: Player, { id }: Row) => countsOf(player)[id] ?? 0;

  /** Those that he could afford when he last saw them. Whoever saves for a dearer one needn't be told of them again. */
  const seenBy = kit.state((): { ids: number[] } => ({ ids: [] }), { key: `${key}.seen`, per });

  /**
   * For a page that he looks at. What he can't use reads as sold out, or is left out if it has no limit, so that he saves
   * and buys no currency for it. Nor is it in a choice.
   */
  function rows(player: Player) {
    const isOfUse = (award: Award) => !areUseless(kit.world, player, [award]);
    const shown = offersTo(player).flatMap(offer => {
      const awards = offer.isChoice ? offer.awards.filter(isOfUse) : offer.awards;
      if (!areUseless(kit.world, player, offer.awards)) return { ...offer, awards, bought: boughtBy(player, offer) };
      return offer.limit === undefined ? [] : { ...offer, bought: offer.limit };
    });
    seenBy(player).ids = shown.filter(row => canMake(player, row)).map(({ id }) => id);
    return shown;
  }

  function trade(player: Player, id: number, times = 1, chosenId?: number): Award[] {
    const offer = offersTo(player).find(it => it.id === id);
    const goods = offer?.awards.filter(award => !offer.isChoice || award.id === chosenId) ?? [];
    if (!offer || goods.length === 0) throw new Refusal('商品不存在');
    const bought = boughtBy(player, offer) + times;
    if (bought > (offer.limit ?? Infinity)) throw new Refusal('已达兑换上限');
    const awards = multiplied(goods, times);
    kit.world.mall.charge(player, `${key}${id}`, { goods, costs: multiplied(offer.cost, times), times });
    give(player, awards);
    countsOf(player)[id] = bought;
    return awards;
  }

  const canMake = (player: Player, offer: Row & { bought: number }) =>
    offer.bought < (offer.limit ?? Infinity) &&
    isOpen(player, offer) &&
    [offer.cost].flat().every(({ id, count }) => player.wallet.count(id) >= count) &&
    !areUseless(kit.world, player, offer.awards);

  const isDue = (player: Player) =>
    offersTo(player).some(
      offer => canMake(player, { ...offer, bought: boughtBy(player, offer) }) && !seenBy(player).ids.includes(offer.id),
    );

  return { rows, trade, canMake, isDue };
}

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
  /** The player gets only one of the awards. He names it by its prop's id. */
  isChoice?: boolean;
}

/** An exchange of props for props. A player may take each offer up to its limit. */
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
    /** Whether the player meets the offer's other conditions, such as a number of points. */
    isOpen?(player: Player, offer: Row): boolean;
    /** By how much each limit is higher for the player. */
    extra?(player: Player): number;
  },
) {
  const countsOf = kit.state((): Record<number, number> => ({}), { key, per });

  const offersTo = (player: Player): readonly Row[] =>
    extra ? offers.map(offer => ({ ...offer, limit: offer.limit && offer.limit + extra(player) })) : offers;

  const boughtBy = (player: Player, { id }: Row) => countsOf(player)[id] ?? 0;

  /** The offers that the player could afford when he last looked. He isn't called for them again while he saves. */
  const seenBy = kit.state((): { ids: number[] } => ({ ids: [] }), { key: `${key}.seen`, per });

  /**
   * The offers as a page shows them. A player saves and buys currency for what he sees, so an offer that he can't use
   * reads as sold out, or is left out if it has no limit. A choice leaves out the awards that he can't use.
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

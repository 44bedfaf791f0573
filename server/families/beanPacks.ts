import { BEAN_HEAPS, type BeanOffer } from '@game/common/data/chargeList';
import { type Award, PropId, score } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { props } from '@game/common/props/coupons';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import type { Mall, Pack } from './Mall';
import type { Prices } from './prices';

export const sellsBeans = (cid: string): boolean => cid.startsWith(PACK_PREFIXES.CHARGE_SCORE_PREFIX);

/** The prop id of a card that the player could use on the pack, or 0. */
export function doubleCardFor({ wallet }: Player, cid: string): number {
  const { id } = props.DOUBLE_CARD;
  return sellsBeans(cid) && wallet.count(id) > 0 ? id : 0;
}

/** Makes the beans of a purchase more, so that they stay one award. */
export function addBeans(awards: Award[], beans: number): void {
  const index = awards.findIndex(({ id }) => id === PropId.SCORE);
  awards[index] = score(awards[index].count + Math.floor(beans));
}

/** The share by which a player gets more beans from a pack or another source. */
export function beanGainOf({ hooks }: World, player: Player, source: string): number {
  const gain = { share: 0 };
  hooks.emit('beanGain', gain, player, source);
  return gain.share;
}

/** What the smallest pack gives for a ticket. */
export const BEANS_PER_TICKET = 1000;

/** They are among the beans that the pack names. */
export const extraBeansOf = ({ price, awards }: Pack): number =>
  Math.max(0, awards[0].count - price * BEANS_PER_TICKET);

/** The picture for a pack at that place in its list. */
export const heapOf = (index: number): string => `${Math.min(index + 1, BEAN_HEAPS)}`;

export const beanPacksOf = (mall: Mall): Pack[] => mall.packs.filter(({ cid }) => sellsBeans(cid));

export const beanOffers = (mall: Mall, prices: Prices): BeanOffer[] =>
  beanPacksOf(mall).map((pack, index) => ({
    cid: pack.cid,
    cname: pack.name,
    rechargemoney: `${prices.of(pack)}`,
    givecount: pack.awards[0].count,
    formatcount: markedBeans(pack.awards[0].count),
    image: heapOf(index),
    type: `${Math.min(3, Math.ceil(index / 2))}`,
    exinfo: `含赠${markedBeans(extraBeansOf(pack))}`,
  }));

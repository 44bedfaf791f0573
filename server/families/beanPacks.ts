import { BEAN_HEAPS, type BeanOffer } from '@game/common/data/chargeList';
import { type Award, PropId, score } from '@game/common/data/props';
import { dateOf, dayAt, MINUTE_MS } from '@game/common/days';
import { PACK_PREFIXES } from '@game/common/ids';
import { props } from '@game/common/props/coupons';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import type { Mall, Pack, Purchase } from './Mall';
import { costsMoney, pricesFor } from './prices';

const DOUBLE_DAYS_OF_MONTH = 3;
/** The days on which a pack comes twice. Players can read them all month long, so that nobody pays a day too early. */
export const DOUBLE_DAYS = `每月1日至${DOUBLE_DAYS_OF_MONTH}日`;
/** The longest time from the offer that a player has read to its payment, which may come after midnight. */
const LONGEST_PAYMENT_MS = 10 * MINUTE_MS;

export const sellsBeans = (cid: string): boolean => cid.startsWith(PACK_PREFIXES.CHARGE_SCORE_PREFIX);

/** The prop id of a card that the player could use on the pack, or 0. */
export function doubleCardFor({ wallet }: Player, cid: string): number {
  const { id } = props.DOUBLE_CARD;
  return sellsBeans(cid) && wallet.count(id) > 0 ? id : 0;
}

/** As each month begins, the beans and tickets that are bought with money come twice. */
export const isDoubleDay = (world: World, day = world.today()): boolean => dateOf(day).date <= DOUBLE_DAYS_OF_MONTH;

/** Whether the pack's beans or tickets come twice today. What is bought with tickets comes once. */
export const comesTwice = (world: World, player: Player, pack: Pick<Pack, 'cid'>): boolean =>
  isDoubleDay(world) && costsMoney(world, player, pack);

const DOUBLED: readonly number[] = [PropId.SCORE, PropId.TICKET];

const paysDouble = (world: World): boolean =>
  isDoubleDay(world) || isDoubleDay(world, dayAt(world.clock.now() - LONGEST_PAYMENT_MS));

type Payment = Pick<Purchase, 'pack' | 'money'>;

/** Whether the beans of a purchase come twice. All packs are alike, or bargains outside the mall would be none. */
export const isDoubled = (world: World, player: Player, { pack, money }: Payment): boolean =>
  money > 0 && paysDouble(world) && costsMoney(world, player, pack);

/** What a payment in money brings a second time. A pack that doesn't list the beans it pays doubles them itself. */
export const doubledAwards = (world: World, player: Player, payment: Payment): Award[] =>
  isDoubled(world, player, payment) ? payment.pack.awards.filter(({ id }) => DOUBLED.includes(id)) : [];

/** The card that a payment in money uses up, or 0: where beans cost money, no page asks whether to use it. */
export const cardPaidWith = (world: World, player: Player, pack: Pick<Pack, 'cid'>): number =>
  costsMoney(world, player, pack) ? doubleCardFor(player, pack.cid) : 0;

/** The title of a pack of beans or tickets, which says whether it comes twice today and uses up a card. */
export function titleOf(world: World, player: Player, pack: Pack): string {
  const double = comesTwice(world, player, pack) ? '·双倍' : '';
  const card = cardPaidWith(world, player, pack) ? '·用多倍券' : '';
  return pack.name + double + card;
}

/** Adds to an award of a purchase, so that it stays a single award. */
export function addTo(awards: Award[], { id, count }: Award): void {
  const index = awards.findIndex(award => award.id === id);
  awards[index] = { id, count: awards[index].count + Math.floor(count) };
}

export const addBeans = (awards: Award[], count: number): void => addTo(awards, score(count));

/** The share by which a player gets more beans from a pack or another source. */
export function beanGainOf({ hooks }: World, player: Player, source: string): number {
  const gain = { share: 0 };
  hooks.emit('beanGain', gain, player, source);
  return gain.share;
}

/** What the smallest pack gives for a ticket. */
export const BEANS_PER_TICKET = 1000;

/** The beans that the pack gives beyond the usual ones for its price. They are among the beans that the pack names. */
export const extraBeansOf = ({ price, awards }: Pack): number =>
  Math.max(0, awards[0].count - price * BEANS_PER_TICKET);

/** The picture for the pack at that index of its list. */
export const heapOf = (index: number): string => `${Math.min(index + 1, BEAN_HEAPS)}`;

export const beanPacksOf = (mall: Mall): Pack[] => mall.packs.filter(({ cid }) => sellsBeans(cid));

export const beanOffers = (world: World, player: Player): BeanOffer[] =>
  beanPacksOf(world.mall).map((pack, index) => ({
    cid: pack.cid,
    cname: titleOf(world, player, pack),
    rechargemoney: `${pricesFor(world, player).of(pack)}`,
    givecount: pack.awards[0].count,
    formatcount: markedBeans(pack.awards[0].count),
    image: heapOf(index),
    type: `${Math.min(3, Math.ceil(index / 2))}`,
    exinfo: `含赠${markedBeans(extraBeansOf(pack))}`,
  }));

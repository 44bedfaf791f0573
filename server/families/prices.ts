import { PACK_PREFIXES } from '@game/common/ids';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import type { Pack } from './Mall';

type Priced = Pick<Pack, 'cid' | 'price' | 'hasOwnCommand'>;

export const TICKETS_PER_YUAN = 10;

/** The two prices of a pack that is sold for tickets or for money. */
export const costing = (money: number) => ({ money, price: money * TICKETS_PER_YUAN });

export const sellsTickets = ({ cid }: Pick<Pack, 'cid'>): boolean => cid.includes(PACK_PREFIXES.CHARGE_GIFT_PREFIX);

/** Money is paid in whole yuan. */
const yuanFor = (tickets: number) => Math.ceil(tickets / TICKETS_PER_YUAN);

/** What a pack costs in money. Every price in money that is shown or taken comes from here. */
export const moneyFor = (pack: Pick<Pack, 'cid' | 'price'>): number =>
  sellsTickets(pack) ? pack.price : yuanFor(pack.price);

/** Whether tickets are offered on the player's channel. Without them he pays money for every pack. */
export function isOfferedTickets({ hooks }: World, player: Player): boolean {
  const config: Record<string, string | number | object> = {};
  hooks.emit('configure', config, player);
  return Number(config.feature_isShowGiftTicket) > 0;
}

/** Whether the player can pay for the pack with nothing but money. Packs of tickets always cost money. */
export const costsMoney = (world: World, player: Player, pack: Pick<Pack, 'cid'>): boolean =>
  sellsTickets(pack) || !isOfferedTickets(world, player);

export type Prices = ReturnType<typeof pricesFor>;

/** The words and numbers in which a player reads prices: tickets or, on a channel without them, money. */
export function pricesFor(world: World, player: Player) {
  const hasTickets = isOfferedTickets(world, player);
  const amount = (tickets: number) => (hasTickets ? tickets : yuanFor(tickets));
  return {
    of: (pack: Priced) => (hasTickets || pack.hasOwnCommand ? pack.price : moneyFor(pack)),
    /** The amount for a number of tickets that is no pack's price, such as an old price or a saving. */
    amount,
    text: (tickets: number) => `${amount(tickets)}${hasTickets ? '点券' : '元'}`,
    /** What rules call the purchase of a pack that `costsMoney`. */
    recharging: hasTickets ? '购买点券' : '充值',
    /** A rule about spent tickets. A player who pays with money also reads how much each yuan counts. */
    spending: (rule: string) => (hasTickets ? rule : `${rule}每支付1元计为消耗${TICKETS_PER_YUAN}点券。`),
  };
}

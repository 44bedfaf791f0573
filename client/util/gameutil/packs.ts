import type { TicketMallGoodsInfo } from '@game/common/proto';
import type { Label, Sprite, SpriteFrame } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { today } from '../math/serverTime';
import { sessionState } from '../sessionState';
import { getTicketIsOpen } from './config';
import { gameState } from './gameState';

export type PackId = string | number;

export const sellsCoupons = ({ cid }: { cid: string }): boolean => cid.includes(ConstantVals.CHARGE_GIFT_PREFIX);

export function getGiftPackPropInfo(packId: PackId): TicketMallGoodsInfo | null {
  return gameState.globalDataInfo.chagreConfigInfo.get(String(packId)) ?? null;
}

/** Where coupons are offered they pay for every pack of the ticket mall, except for those that sell coupons. */
export function getIsGiftCharge(packId: PackId): boolean {
  const pack = getGiftPackPropInfo(packId);
  return pack !== null && getTicketIsOpen() && !sellsCoupons(pack);
}

export function getMoneyName(packId: PackId): string {
  return getIsGiftCharge(packId) ? ConstantVals.MONEY_NAME_GIFT : ConstantVals.MONEY_NAME;
}

/** What packs are paid with on this channel. */
export function getPackMoneyName(): string {
  return getTicketIsOpen() ? ConstantVals.MONEY_NAME_CONST_GIFT : ConstantVals.MONEY_NAME;
}

/** A price from the list of packs, in money. */
export function getPriceInMoney({ cid, price }: Pick<TicketMallGoodsInfo, 'cid' | 'price'>): number {
  return getIsGiftCharge(cid) ? price / ConstantVals.MONEY_CONVERSION_GIFT : price;
}

export function converMoneyImage(packId: PackId, sprite: Sprite, couponPicture: SpriteFrame | null): void {
  if (getIsGiftCharge(packId)) sprite.spriteFrame = couponPicture;
}

export function setGiftPrice(packId: PackId, label: Label): void {
  const pack = getGiftPackPropInfo(packId);
  if (pack) label.string = String(pack.price);
}

const recharge = sessionState(() => ({ doubledOn: 0 }));

/** Notes whether coupons are sold doubled. The offer is asked for at each visit to the hall, and as a day begins. */
export function noteDoubleRecharge(isOn: boolean): void {
  recharge.doubledOn = isOn ? today() : 0;
}

/** The packs that sell coupons for money, in the server's order, as they are today. */
export function getCouponPacks(): TicketMallGoodsInfo[] {
  const packs = [...gameState.globalDataInfo.chagreConfigInfo.values()].filter(sellsCoupons);
  if (recharge.doubledOn !== today()) return packs;
  return packs.map(pack => ({ ...pack, name: `${pack.name}·双倍`, count: 2 * pack.count }));
}

/** The price of the first pack that sells coupons, whatever is needed. */
export function getBuyPropNeedPrice(_neededCoupons?: number): number | null {
  return getCouponPacks().at(0)?.price ?? null;
}

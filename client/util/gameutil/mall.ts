import { PropId } from '@game/common/data/props';
import { HIGHEST_VIP } from '@game/common/data/vip';
import { amountText } from '../amountText';
import { ConstantVals, MALLVIEWNAME } from '../ConstantVals';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals } from '../views/ViewConstantVals';
import { getTicketIsOpen } from './config';
import { gameState } from './gameState';

const { PROPDATA_GIFTID, PROPDATA_LUCKYSCORE } = ConstantVals;

function show(entry: { type: MALLVIEWNAME; jumpPropId?: number; jumpGift?: number | string }): void {
  // oxlint-disable-next-line house/mall-doors
  PopLayerManger.popMallView(ViewConstantVals.MALL, entry);
}

export const canRaiseVip = (): boolean => gameState.userInfo.newUserMemberOrder < HIGHEST_VIP;

/** It begins with beans or, for whoever has yet to take one, with the first-charge packs. */
export function openMall(): void {
  show({ type: MALLVIEWNAME.Recommon });
}

/** For whoever lacks that prop, which may be the beans or the coupons. `jumpGift` is the price of one pack of beans. */
export function openMallFor(propId: number, jumpGift?: number | string): void {
  if (propId === PROPDATA_LUCKYSCORE) show({ type: MALLVIEWNAME.Score, jumpGift });
  else if (propId === PROPDATA_GIFTID) show({ type: MALLVIEWNAME.Gift });
  else show({ type: MALLVIEWNAME.Prop, jumpPropId: propId });
}

/** For whoever is paid for any purchase: the cheapest goods come first. */
export function openMallForAny(): void {
  openMallFor(PropId.LOCK);
}

/**
 * For whoever can't pay a price in beans, or may not enter without so many: what he has saved, if that is enough, so that
 * nobody buys beans that he has. `otherwise` tells him what he lacks.
 */
export function offerBeans(price: number, otherwise: () => void): void {
  const { serverScore, lUserInsure } = gameState.userInfo;
  const isSaved = serverScore < price && price <= serverScore + lUserInsure;
  if (isSaved) offerSavings(`需要${amountText(price)}幸运豆，先把银行的存款取出来吧~`);
  else otherwise();
}

/** For whoever has saved enough for what he can't pay. */
export function offerSavings(reason: string): void {
  void PopLayerManger.popView(ViewConstantVals.GAMEBANK, { bankScore: gameState.userInfo.lUserInsure, reason });
}

/**
 * For whoever lacks a VIP level, or a recharge: the page that takes money. Beans are sold for coupons where there are any,
 * and spent coupons are no recharge. So the first-charge packs, too, are offered only where they cost money, and so is the
 * cheapest purchase where a recharge of `anySum` will do.
 */
export function openTopUp({ offersFirstCharge = false, anySum = false } = {}): void {
  if (getTicketIsOpen()) openMallFor(PROPDATA_GIFTID);
  else if (offersFirstCharge && !gameState.userInfo.firstChargeDone) openMall();
  else if (anySum) openMallForAny();
  else openMallFor(PROPDATA_LUCKYSCORE);
}

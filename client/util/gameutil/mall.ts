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

/** The mall begins with beans or, for a player who has yet to take one, with the first-charge packs. */
export function openMall(): void {
  show({ type: MALLVIEWNAME.Recommon });
}

/** Opens the mall for a player who lacks a prop, beans or coupons. `jumpGift` is the price of one pack of beans. */
export function openMallFor(propId: number, jumpGift?: number | string): void {
  if (propId === PROPDATA_LUCKYSCORE) show({ type: MALLVIEWNAME.Score, jumpGift });
  else if (propId === PROPDATA_GIFTID) show({ type: MALLVIEWNAME.Gift });
  else show({ type: MALLVIEWNAME.Prop, jumpPropId: propId });
}

/** Opens the mall for a player who is rewarded for any purchase: the cheapest goods come first. */
export function openMallForAny(): void {
  openMallFor(PropId.LOCK);
}

/**
 * For a player who can't pay a price in beans, or may not enter without so many. If he has saved enough, he is offered
 * his savings, so that nobody buys beans that he has already. If not, `otherwise` tells him what he lacks.
 */
export function offerBeans(price: number, otherwise: () => void): void {
  const { serverScore, lUserInsure } = gameState.userInfo;
  const isSaved = serverScore < price && price <= serverScore + lUserInsure;
  if (isSaved) offerSavings(`需要${amountText(price)}幸运豆，先把银行的存款取出来吧~`);
  else otherwise();
}

/** Offers a player his savings, if they are enough for what he can't pay. */
export function offerSavings(reason: string): void {
  void PopLayerManger.popView(ViewConstantVals.GAMEBANK, { bankScore: gameState.userInfo.lUserInsure, reason });
}

/**
 * Opens the page that takes money, for a player who lacks a VIP level or a recharge. Beans are sold for coupons where
 * there are any, and spent coupons are no recharge. So the first-charge packs, too, are offered only where they cost
 * money, and so is the cheapest purchase where a recharge of `anySum` will do.
 */
export function openTopUp({ offersFirstCharge = false, anySum = false } = {}): void {
  if (getTicketIsOpen()) openMallFor(PROPDATA_GIFTID);
  else if (offersFirstCharge && !gameState.userInfo.firstChargeDone) openMall();
  else if (anySum) openMallForAny();
  else openMallFor(PROPDATA_LUCKYSCORE);
}

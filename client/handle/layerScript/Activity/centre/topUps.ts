import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals, MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const COUPON_CHARGE = 0;

export const inCoupons = (money: number): number => PlatformAPI.instance.conversionMoney(money, COUPON_CHARGE);

/** An amount of money in coupons, with their name after `gap`; nothing where coupons aren't offered. */
export function couponText(money: number, gap = ''): string | undefined {
  return GameUtil.getTicketIsOpen() ? `${inCoupons(money)}${gap}${ConstantVals.MONEY_NAME_GIFT}` : undefined;
}

export const moneyText = (money: number): string => PlatformAPI.instance.conversionMoneyAddMoneyName(money);

/** The mall's beans; given the amount of a pack as a text, it scrolls to that pack. */
export function openBeanMall(jumpGift?: string | number): void {
  PopLayerManger.popMallView(ViewConstantVals.MALL, { type: MALLVIEWNAME.Score, jumpGift });
}

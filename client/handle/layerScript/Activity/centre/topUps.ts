import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';

const COUPON_CHARGE = 0;

export const inCoupons = (money: number): number => PlatformAPI.instance.conversionMoney(money, COUPON_CHARGE);

/** An amount of money in coupons, with their name after `gap`; nothing where coupons aren't offered. */
export function couponText(money: number, gap = ''): string | undefined {
  return GameUtil.getTicketIsOpen() ? `${inCoupons(money)}${gap}${ConstantVals.MONEY_NAME_GIFT}` : undefined;
}

export const moneyText = (money: number): string => PlatformAPI.instance.conversionMoneyAddMoneyName(money);

import type { Node } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';

type PackId = string | number | null;

/** What every host does unless it says otherwise. */
export class BasePlatform {
  readonly platformName: string = 'BasePlatform';

  hasNewYearSkin(): boolean {
    return true;
  }

  getHallMiddlePrefabPath(): string {
    return '/fish/room/middle';
  }

  getGameFPS(): number {
    return 60;
  }

  /** The name of the official public account. */
  getGongZhongHao(): string {
    return 'qingboyouxia';
  }

  getMoneyName(): string {
    return ConstantVals.MONEY_NAME;
  }

  /** The price to show, never the one to pay. A pack paid with coupons also gets its coupon mark shown; the pack id 0 stands for coupons. */
  conversionMoney(amount: number, packId?: PackId, flagNode?: Node | null, byRate?: boolean): number {
    if (packId === 0) return amount * ConstantVals.MONEY_CONVERSION_GIFT;
    if (typeof packId !== 'string' || !services.GameUtil.getIsGiftCharge(packId)) return amount;
    return couponPrice(amount, packId, flagNode, byRate);
  }

  conversionMoneyAddMoneyName(amount: number, packId?: PackId, flagNode?: Node | null, byRate?: boolean): string {
    if (packId == null || !services.GameUtil.getIsGiftCharge(`${packId}`)) return `${amount}${ConstantVals.MONEY_NAME}`;
    return `${couponPrice(amount, `${packId}`, flagNode, byRate)}${ConstantVals.MONEY_NAME_GIFT}`;
  }

  /** The count to show beside a task with this wording. */
  moneyConversionProgress(_text: string, value: number): number {
    return value;
  }

  moneyConversionReplaceStr(text: string): string {
    return text;
  }

  setDollarFlag(text: string | number, noFlag?: boolean): string {
    return noFlag ? `${text}` : `￥${text}`;
  }
}

function couponPrice(amount: number, packId: string, flagNode?: Node | null, byRate?: boolean): number {
  if (flagNode) flagNode.active = true;
  if (byRate) return amount * ConstantVals.MONEY_CONVERSION_GIFT;
  const price = services.GameUtil.getGiftPackPropInfo(packId)?.price;
  return typeof price === 'number' ? price : amount;
}

import type { Label } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { H5Platform } from './H5Platform';

/** The SixRoom web host, which shows every price in a currency of its own. */
export class SixRoomH5Platform extends H5Platform {
  override readonly platformName: string = 'SIXROOM';

  initMoneyConversion(): void {
    ConstantVals.MONEY_NAME = '六币';
    ConstantVals.MONEY_CONVERSION = 100;
  }

  override conversionMoney(amount: number): number {
    return amount * ConstantVals.MONEY_CONVERSION;
  }

  override conversionMoneyAddMoneyName(amount: number): string {
    return `${this.conversionMoney(amount)}${ConstantVals.MONEY_NAME}`;
  }

  override moneyConversionProgress(text: string, value: number): number {
    return text.includes('元') ? this.conversionMoney(value) : value;
  }

  override moneyConversionReplaceStr(text: string): string {
    if (text.startsWith('元')) return text;
    return text.replace(/(\d{1,10})元/, (_, amount: string) => this.conversionMoneyAddMoneyName(Number(amount)));
  }

  override setDollarFlag(text: string | number): string {
    return `${text}￥`;
  }

  /** This channel's amounts are two digits longer, so its price labels need other sizes. */
  setLabelInfo(label: Label, fontSize: number, callback?: () => void): void {
    label.fontSize = fontSize;
    callback?.();
  }
}

/*
 * Words a row for the sum paid in all: amounts are converted before they get their commas, and the
 * title takes the currency's name from the platform.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { addComma } from '@game/client/util/math/amounts';
import { AmountRow, converted } from '../stages/AmountRow';

export class Activity7Item extends AmountRow {
  protected readonly claimEvent = ConstantVals.ACTIVITY7ITEMCLICK;

  protected titleOf(): string {
    return `累计充满 ${this.amountText(this.stage)} ${PlatformAPI.instance.getMoneyName()} `;
  }

  protected amountText(money: number): string {
    return addComma(converted(money));
  }
}

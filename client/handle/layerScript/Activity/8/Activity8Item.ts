/*
 * Words a row for the sum paid within a day, and decides itself when its button can be pressed.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { moneyText } from '../centre/topUps';
import { AmountRow, converted } from '../stages/AmountRow';
import type { Progress } from '../stages/StageRow';

export class Activity8Item extends AmountRow {
  protected readonly claimEvent = ConstantVals.ACTIVITY8ITEMCLICK;

  override show(award: ActivityAwardRow, progress: Progress): void {
    super.show(award, progress);
    // Comes after super.show, so that this has the last word: claimed and unreached rows are
    // blocked, other states can be pressed.
    this.getAwardBtn.interactable = award.allow !== Allow.CLAIMED && award.allow !== Allow.UNREACHED;
  }

  protected titleOf(): string {
    return `每日累计充值满${moneyText(this.stage)} `;
  }

  protected amountText(money: number): string {
    return `${converted(money)}`;
  }
}

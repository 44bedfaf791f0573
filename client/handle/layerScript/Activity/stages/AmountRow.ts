/*
 * Draws a stage that is reached by an amount, with progress text and a tag for the worth of its
 * goods. Subclasses supply the title and the format of amounts, while the shared drawing is left
 * to the parent class. The tag's whole parent node is hidden when the award has no positive worth.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { type Progress, StageRow } from './StageRow';

export const converted = (money: number): number => PlatformAPI.instance.conversionMoney(money);

/** A stage that is an amount to reach, with a tag that says what its goods are worth. */
export abstract class AmountRow extends StageRow {
  rechargeTipLab = bind(Label);
  rechargeProLab = bind(Label);
  valueLab = bind(Label);

  protected abstract titleOf(actType: number): string;
  protected abstract amountText(amount: number): string;

  override show(award: ActivityAwardRow, progress: Progress): void {
    super.show(award, progress);
    // Progress is capped at the stage: with a total of 130 and a stage of 100, both amounts shown
    // are 100.
    const reached = Math.min(progress.totalVal, this.stage);
    this.rechargeTipLab.string = this.titleOf(progress.actType);
    this.rechargeProLab.string = `(${this.amountText(reached)}/${this.amountText(this.stage)})`;
    this.valueLab.string = `价值${getNumStrKeepPointTwo(converted(award.rmb))}${PlatformAPI.instance.getMoneyName()}`;
    this.valueLab.node.get('..').active = award.rmb > 0;
  }
}

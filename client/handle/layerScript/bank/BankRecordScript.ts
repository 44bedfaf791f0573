/*
 * Fills one row of the bank's history from a record, in which amounts arrive as values to be
 * turned into numbers.
 */
import { amountText } from '@game/client/util/amountText';
import type { BankRecord } from '@game/common/data/records';
import { bind, Component, Label } from '@game/engine';

/** One move of beans into the bank or out of it. */
export class BankRecordScript extends Component {
  timeLab = bind(Label);
  typeLab = bind(Label);
  scoreLab = bind(Label);
  optBeforLab = bind(Label);
  optAfterLab = bind(Label);

  show(record: BankRecord): void {
    const moved = Number(record.SwapScore);
    this.timeLab.string = record.CollectDate;
    this.typeLab.string = record.TradeType;
    // The sign is put on by hand and `amountText` gets the bare size: -25000 becomes '-' and then
    // the text for 25000.
    this.scoreLab.string = (moved < 0 ? '-' : '') + amountText(Math.abs(moved));
    this.optBeforLab.string = amountText(Number(record.SourceBank));
    this.optAfterLab.string = amountText(Number(record.operationend));
  }
}

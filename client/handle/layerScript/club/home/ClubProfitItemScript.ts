/*
 * Writes one dividend tier into three labels: the activity as a plain number, the beans through
 * amountText and the contribution unformatted behind its fixed text.
 */
import { amountText } from '@game/client/util/amountText';
import type { LabourUnionDividend } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';

/** One tier of the dividends. */
export class ClubProfitItemScript extends Component {
  descLab = bind(Label);
  awardLab = bind(Label);
  activeLab = bind(Label);

  show({ activity, score, contribution }: LabourUnionDividend): void {
    this.descLab.string = `${activity}`;
    this.awardLab.string = `幸运豆x${amountText(score)}`;
    this.activeLab.string = `贡献度x${contribution}`;
  }
}

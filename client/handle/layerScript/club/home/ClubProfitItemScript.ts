import type { LabourUnionDividend } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';
import { beansText } from '../texts';

/** One tier of the dividends. */
export class ClubProfitItemScript extends Component {
  descLab = bind(Label);
  awardLab = bind(Label);
  activeLab = bind(Label);

  show({ activity, score, contribution }: LabourUnionDividend): void {
    this.descLab.string = `${activity}`;
    this.awardLab.string = `幸运豆x${beansText(score)}`;
    this.activeLab.string = `贡献度x${contribution}`;
  }
}

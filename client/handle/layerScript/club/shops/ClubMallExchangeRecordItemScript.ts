/*
 * Writes one past exchange into its labels: the time, the prop with its count, and the
 * contribution spent. The count goes through `awardCountText` together with the prop's id, so its
 * form is settled there and not here.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { LabourUnionExchangeRecord } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';

/** One exchange of the past. */
export class ClubMallExchangeRecordItemScript extends Component {
  timeLab = bind(Label);
  propLab = bind(Label);
  activeLab = bind(Label);

  show({ exchangeTime, propId, propCount, cost }: LabourUnionExchangeRecord): void {
    this.timeLab.string = exchangeTime;
    this.propLab.string = `${BackpackManager.getPropNameForId(propId)}*${awardCountText(propId, propCount)}`;
    this.activeLab.string = `消耗了${cost}贡献度 `;
  }
}

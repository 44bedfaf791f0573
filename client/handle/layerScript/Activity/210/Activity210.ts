/*
 * Lists the day's red-packet waves and opens the rules. The reply is only stored by fill; start
 * builds the rows from it, so fill must come first and a later fill would change the time text but
 * not the rows.
 */
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { DailyRedPackResp, DailyRedPackWave } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { CentrePage } from '../centre/CentrePage';
import { Activity210Item } from './Activity210Item';

/** The day's waves of the red-packet rain. */
export class Activity210 extends CentrePage<DailyRedPackResp> {
  timeLab = bind(Label);
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  private _dataArray: readonly DailyRedPackWave[] = [];

  override fill({ tips, redPackList }: DailyRedPackResp): void {
    this.timeLab.string = tips;
    this._dataArray = redPackList;
  }

  override start(): void {
    for (const wave of this._dataArray) addRow(this.itemLay, this.itemPre, Activity210Item).show(wave);
  }

  onClickRule(): void {
    open(ViewConstantVals.REDPACKETRULETIP);
  }
}

/*
 * Asks once for the week's dividends shortly after the view starts, and writes the totals and one
 * row per tier from whatever reply the listener receives.
 */
import { buildProto, CmdCode, type LabourUnionDividendResp } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow } from '../lists';
import { ClubProfitItemScript } from './ClubProfitItemScript';

/** The week's activity and the tiers of the dividends. Nothing is claimed here. */
export class ClubProfitLayerScript extends ClubView {
  totalActiveLab = bind(Label);
  descLab = bind(Label);
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  override async start(): Promise<void> {
    // Registered before the wait, so that show is in place by the time the request goes out.
    this.listen(CmdCode.LABOUR_UNION_DIVIDENDS, buildProto.LabourUnionDividendResp, this.show);
    await this.wait(0.3);
    this.sendLoginMsg(CmdCode.LABOUR_UNION_DIVIDENDS);
  }

  private show({ weekActivity, desc, dividendList }: LabourUnionDividendResp): void {
    this.totalActiveLab.string = `${weekActivity}`;
    this.descLab.string = desc;
    // The old rows go first, or a repeated reply would add its tiers below them.
    this.itemLay.destroyAllChildren();
    for (const tier of dividendList) addRow(this.itemLay, this.itemPre, ClubProfitItemScript).show(tier);
  }
}

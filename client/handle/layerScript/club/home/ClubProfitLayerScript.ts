import { buildProto, CmdCode } from '@game/common/proto';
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
    await this.wait(0.3);
    const page = await this.fetchLoginData(CmdCode.LABOUR_UNION_DIVIDENDS, buildProto.LabourUnionDividendResp);
    this.totalActiveLab.string = `${page.weekActivity}`;
    this.descLab.string = page.desc;
    for (const tier of page.dividendList) addRow(this.itemLay, this.itemPre, ClubProfitItemScript).show(tier);
  }
}

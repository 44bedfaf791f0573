import { buildProto, CmdCode, type LabourUnionExchangeHistoryResp } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow, Pager } from '../lists';
import { ClubMallExchangeRecordItemScript } from './ClubMallExchangeRecordItemScript';

/** What the player has bought in the club's mall. */
export class ClubMallExchangeRecordScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  private readonly pager = new Pager(page =>
    this.askAndWait(CmdCode.LABOUR_UNION_EXCHANGE_HIST, buildProto.LabourUnionExchangeHistoryReq, page),
  );

  override start(): void {
    this.listen(CmdCode.LABOUR_UNION_EXCHANGE_HIST, buildProto.LabourUnionExchangeHistoryResp, this.showPage);
    this.pager.askFirst();
  }

  private showPage({ exchangeList, total }: LabourUnionExchangeHistoryResp): void {
    for (const record of exchangeList)
      addRow(this.itemLay, this.itemPre, ClubMallExchangeRecordItemScript).show(record);
    this.pager.askNext(total);
  }
}

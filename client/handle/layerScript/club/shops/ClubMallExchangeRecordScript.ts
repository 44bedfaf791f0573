/*
 * Fetches the player's past exchanges and shows them as rows. `records` asks for pages through its
 * first callback, gets the replies from the listener through `take`, and draws them through its
 * second.
 */
import { buildProto, CmdCode, type LabourUnionExchangeRecord } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { showRows, WholeList } from '../lists';
import { ClubMallExchangeRecordItemScript } from './ClubMallExchangeRecordItemScript';

/** What the player has bought in the club's mall. */
export class ClubMallExchangeRecordScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  private readonly records = new WholeList<LabourUnionExchangeRecord>(
    page => this.askAndWait(CmdCode.LABOUR_UNION_EXCHANGE_HIST, buildProto.LabourUnionExchangeHistoryReq, page),
    records => showRows(this.itemLay, this.itemPre, ClubMallExchangeRecordItemScript, records),
  );

  override start(): void {
    // Stands before `load`, so that the listener is there when the first reply comes.
    this.listen(CmdCode.LABOUR_UNION_EXCHANGE_HIST, buildProto.LabourUnionExchangeHistoryResp, it =>
      this.records.take(it.exchangeList, it.total),
    );
    this.records.load();
  }
}

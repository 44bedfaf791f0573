import { buildProto, CmdCode, type LabourUnionEventLogResp } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow, Pager } from '../lists';
import { ClubEventLogItemScript } from './ClubEventLogItemScript';

/** All that has happened in the club lately. */
export class ClubEventLogScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  private readonly pager = new Pager(page =>
    this.sendLoginMsg(CmdCode.LABOUR_UNION_GET_EVENT_LOGS, buildProto.LabourUnionEventLogReq, page),
  );

  override start(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_EVENT_LOGS, buildProto.LabourUnionEventLogResp, this.eventLogResp);
    this.pager.askFirst();
  }

  private eventLogResp({ eventList, total }: LabourUnionEventLogResp): void {
    for (const entry of eventList) addRow(this.itemLay, this.itemPre, ClubEventLogItemScript).show(entry);
    this.pager.askNext(total);
  }
}

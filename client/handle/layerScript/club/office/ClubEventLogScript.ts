/*
 * Fetches the club's event log and draws its entries as rows. `log` asks for pages through its
 * first callback, the listener hands each reply to `take`, and the second callback draws what has
 * been gathered.
 */
import { buildProto, CmdCode, type LabourUnionEventLogItem } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { showRows, WholeList } from '../lists';
import { ClubEventLogItemScript } from './ClubEventLogItemScript';

/** All that has happened in the club lately. */
export class ClubEventLogScript extends ClubView {
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  private readonly log = new WholeList<LabourUnionEventLogItem>(
    page => this.sendLoginMsg(CmdCode.LABOUR_UNION_GET_EVENT_LOGS, buildProto.LabourUnionEventLogReq, page),
    entries => showRows(this.itemLay, this.itemPre, ClubEventLogItemScript, entries),
  );

  /**
   * The listener has to stand before `load` asks for anything, or a reply could find nobody to
   * take it.
   */
  override start(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_EVENT_LOGS, buildProto.LabourUnionEventLogResp, ({ eventList, total }) =>
      this.log.take(eventList, total),
    );
    this.log.load();
  }
}

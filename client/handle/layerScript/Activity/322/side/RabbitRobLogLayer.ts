/*
 * Keeps two lists of rob records, robs done and robs suffered, from one reply. The records are
 * fetched when the layer is enabled, on the return from a rob, and after the page reports a
 * protection time. They are counted down here while the items of the suffered list read them, and
 * an item's revenge comes back through rob to the page given by setContext.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, List, Node, RichText } from '@game/engine';
import { RabbitEvent, type Robber, tellProtection } from '../RabbitConfig';
import { RabbitSecUpdater } from '../RabbitTimer';
import { RabbitBerobbedItem, recordText } from './RabbitBerobbedItem';

/** The player's own robs, and those that he has suffered. */
export class RabbitRobLogLayer extends WebsocketComponent {
  robList = bind(List);
  beRobList = bind(List);
  /** Shown in the place of an empty list. */
  noRobs = bind(Node);
  noneSuffered = bind(Node);

  private page?: Robber;
  private records = buildProto.DefendRabbitRobRecordResp.create({});

  override onLoad(): void {
    this.listen(CmdCode.DEFEND_RABBIT_ROB_RECORDS, buildProto.DefendRabbitRobRecordResp, records => {
      // Stored first, because the lists render their rows from this.records once numItems is set.
      this.records = records;
      this.robList.numItems = records.robedRecoreds.length;
      this.beRobList.numItems = records.beRobedRecords.length;
      this.noRobs.active = records.robedRecoreds.length === 0;
      this.noneSuffered.active = records.beRobedRecords.length === 0;
    });
    RabbitSecUpdater.put(this.countDown, this);
    // An inactive layer skips this, as onEnable fetches when it is shown again.
    events.on(RabbitEvent.BackFromRobScene, () => this.node.active && this.fetchRecords(), this);
  }

  override onEnable(): void {
    this.fetchRecords();
  }

  setContext(page: Robber): void {
    this.page = page;
  }

  rob(userId: number, nickname: string): void {
    this.page?.rob(userId, seconds => {
      tellProtection(`${nickname} `, seconds);
      this.fetchRecords();
    });
  }

  renderEvent_rob(row: Node, index: number): void {
    const record = this.records.robedRecoreds[index];
    row.get('infoLabel', RichText).string = recordText(record, `${index + 1}. 抢夺玩家`, '玉兔, 获得');
  }

  renderEvent_beRobbed(row: Node, index: number): void {
    row.component(RabbitBerobbedItem).setData(this.records.beRobedRecords[index], index, this);
  }

  private fetchRecords(): void {
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_ROB_RECORDS);
  }

  private countDown(): void {
    // The items hold these same objects, so a lowered leftSec reaches them without a new setData.
    // It stops at 0, where an item swaps its protection text for the revenge button.
    for (const record of this.records.beRobedRecords) record.leftSec = Math.max(0, record.leftSec - 1);
  }
}

import { RecordPager } from '@game/client/util/RecordPager';
import { CHARGE_RECORDS_PATH, type ChargeRecord } from '@game/common/data/records';
import { bind, Component, Node, Prefab } from '@game/engine';
import { MallChargeRecordItemScript } from './MallChargeRecordItemScript';

/** The overlay on which both malls list the player's payments. */
export class ChargeRecords extends Component {
  recordLay = bind(Node);
  recordItem = bind(Prefab);
  noRecords = bind(Node);
  /** A further page goes below the rows that show, and doesn't replace them. */
  appends = false;

  private readonly pager = new RecordPager<ChargeRecord>(this, CHARGE_RECORDS_PATH, rows => {
    for (const row of rows)
      this.recordLay.addChild(this.recordItem.instantiate()).component(MallChargeRecordItemScript).show(row);
    this.noRecords.active = this.recordLay.children.length === 0;
  });

  show(): void {
    this.recordLay.destroyAllChildren();
    this.noRecords.active = false;
    this.node.active = true;
    this.pager.loadFirst();
  }

  onClickMore(): void {
    if (this.pager.loadNext() && !this.appends) this.recordLay.destroyAllChildren();
  }

  onClickClose(): void {
    this.node.active = false;
  }
}

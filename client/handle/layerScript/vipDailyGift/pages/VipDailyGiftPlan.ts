/*
 * Fills the list of plan tasks from the server's reply. The tasks are kept because the list asks
 * for its rows one at a time, by index.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { type VipDailyGiftRichItem, type VipDailyGiftRichResp } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { VipDailyGiftPlanItem } from './VipDailyGiftPlanItem';

/** The tasks of the VIP plan. */
export class VipDailyGiftPlan extends ActivitySubContentBaseComponent<VipDailyGiftRichResp> {
  p_list = bind(List);

  private tasks: readonly VipDailyGiftRichItem[] = [];

  setData({ itemList }: VipDailyGiftRichResp): void {
    // Must come before the count, as onList reads the rows from here.
    this.tasks = itemList;
    this.p_list.numItems = itemList.length;
  }

  onList(row: Node, index: number): void {
    row.component(VipDailyGiftPlanItem).refreshData(this.tasks[index]);
  }
}

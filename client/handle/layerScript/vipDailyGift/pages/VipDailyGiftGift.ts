/*
 * Fills the list of gifts from the server's reply. The reply is kept whole, since the list comes
 * back through onList for single rows, and each row needs the player's tickets besides its own
 * gift.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import type { VipDailyGiftPrivilegeResp } from '@game/common/proto';
import { buildProto } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { VipDailyGiftGiftItem } from './VipDailyGiftGiftItem';

/** The day's gifts, one for each VIP level. */
export class VipDailyGiftGift extends ActivitySubContentBaseComponent<VipDailyGiftPrivilegeResp> {
  p_list = bind(List);

  private page = buildProto.VipDailyGiftPrivilegeResp.create({});

  setData(page: VipDailyGiftPrivilegeResp): void {
    this.page = page;
    // The page has to be stored before this count is set, or onList would look up rows in the old
    // one.
    this.p_list.numItems = page.itemList.length;
  }

  onList(row: Node, index: number): void {
    row.component(VipDailyGiftGiftItem).refreshData(this.page.itemList[index], this.page.userTickets);
  }
}

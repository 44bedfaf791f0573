/*
 * Draws one gift and handles its button. The row keeps the gift and the ticket count of its last
 * refresh, and a click is judged by these alone before the purchase goes to the surrounding VIP
 * window.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { VipAward } from '@game/common/data/vip';
import type { VipDailyGiftPrivilegeItem } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Sprite } from '@game/engine';
import { ClaimStatus } from '@game/common/data/claims';
import { VipDailyGiftRow } from './VipDailyGiftRow';

/** One gift, with its full and its present price. */
export class VipDailyGiftGiftItem extends VipDailyGiftRow {
  p_VipLv = bind(Sprite);
  p_costLb = bind(Label);
  p_priceLb = bind(Label);

  private gift?: VipDailyGiftPrivilegeItem;
  private tickets = 0;

  refreshData(gift: VipDailyGiftPrivilegeItem, tickets: number): void {
    this.gift = gift;
    this.tickets = tickets;
    this.show(gift);
    void this.loadSpriteFrame(`fish/common2/vip_new/${gift.needVip}`, this.p_VipLv);
    this.p_costLb.string = `原价:${gift.oldPrice}点券`;
    this.p_priceLb.string = String(gift.nowPrice);
    this.p_btn.node.get('ly').active = gift.status === ClaimStatus.CLAIMABLE;
  }

  onClick({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    // A row without a gift yet stops here as well, as its status is undefined.
    if (this.gift?.status !== ClaimStatus.CLAIMABLE) return;
    // Having exactly the price is enough: at a price of 20, a player with 20 tickets sends the
    // claim, while one with 19 gets the notice and nothing is sent.
    if (this.tickets < this.gift.nowPrice) GameUtil.ticketInsufficientTips();
    else this.hub?.claim(VipAward.GIFT, this.gift.giftId);
  }
}

/*
 * Shows the player's way to the next VIP level above a row of pages, one for each level. A reply
 * builds the pages if there are none, fills in the progress and turns to the player's own level.
 * The arrow buttons turn by one page, and every turn made in code also updates which arrows can be
 * seen.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { VipDailyGiftDescItem } from '@game/common/proto';
import type { VipDailyGiftDescResp } from '@game/common/proto';
import { bind, Button, Label, PageView, Prefab, ProgressBar, RichText } from '@game/engine';

/** A page of privileges for each VIP level, and the way to the next one. */
export class VipDailyGiftInfo extends ActivitySubContentBaseComponent<VipDailyGiftDescResp> {
  p_currentVipLb = bind(Label);
  p_nextVipLb = bind(Label);
  p_moneyRich = bind(RichText);
  p_progress = bind(ProgressBar);
  p_pageView = bind(PageView);
  p_pagePre = bind(Prefab);
  p_leftBtn = bind(Button);
  p_rightBtn = bind(Button);

  setData({ itemList, userVip, totalPay, nextVipNeedPay }: VipDailyGiftDescResp): void {
    // Later replies find the pages in place and change only the progress and the position, so no
    // page is added twice.
    if (this.p_pageView.pages.length === 0) for (const level of itemList) this.addPage(level);
    // Relies on the list being in rising order; an empty list gives 0.
    const topLevel = itemList.at(-1)?.vip ?? 0;
    const amount = `${PlatformAPI.instance.conversionMoney(nextVipNeedPay)}${ConstantVals.MONEY_NAME}`;
    // The sum is taken before the fallback to 1, which only steps in when both amounts are 0. With
    // 300 paid and 200 to go the bar stands at 300 / 500 = 0.6.
    this.p_progress.progress = totalPay / (totalPay + nextVipNeedPay || 1);
    this.p_moneyRich.string =
      userVip >= topLevel
        ? '<color=#422168>您已升至最高VIP等级</c>'
        : `<color=#422168>再充值<color=#ff001f>${amount}</c>升级VIP${userVip + 1}</c>`;
    this.p_currentVipLb.string = String(userVip);
    this.p_nextVipLb.string = String(userVip < topLevel ? userVip + 1 : userVip);
    // Level 1 is at index 0, so level 3 opens page 2. Level 0 would look up index -1, finds
    // nothing and opens the first page, without a scroll.
    this.turnTo(itemList[userVip - 1] ? userVip - 1 : 0, 0);
  }

  leftClick(): void {
    this.turnTo(Math.max(0, this.p_pageView.currentPage - 1));
  }

  rightClick(): void {
    this.turnTo(Math.min(this.p_pageView.pages.length - 1, this.p_pageView.currentPage + 1));
  }

  showArrows(): void {
    // At either end the arrow that would lead nowhere is hidden; a single page shows neither.
    const { currentPage, pages } = this.p_pageView;
    this.p_leftBtn.node.active = currentPage > 0;
    this.p_rightBtn.node.active = currentPage < pages.length - 1;
  }

  private addPage({ vip, desc }: VipDailyGiftDescItem): void {
    const page = this.p_pagePre.instantiate();
    page.get('card/level', Label).string = `VIP${vip}`;
    page.get('text/view/content/rich', RichText).string = GameUtil.onGetRichText(desc);
    this.p_pageView.addPage(page);
  }

  private turnTo(index: number, seconds?: number): void {
    this.p_pageView.scrollToPage(index, seconds);
    this.showArrows();
  }
}

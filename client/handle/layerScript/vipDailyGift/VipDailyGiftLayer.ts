/*
 * Runs the tabbed window of the VIP centre. It asks for the offer once on loading; the reply sets
 * the red dots and decides whether the plan can be seen. The rows of the pages call back into it
 * to buy or claim, after which it asks again for the data of the page on show and for the offer.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { NO_PLAN } from '@game/common/data/vip';
import { buildProto, CmdCode, type VipDailyGiftPageResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { request } from '@game/client/util/Components/turn/request';
import {
  VipDailyGiftRedType,
  VipDailyGiftSubContentIndex as Page,
  VipDailyGiftSubMsgMap,
} from './VipDailyGiftConstanVals';

/** The VIP centre: privileges, the day's gifts and the plan. Its data is the first tab. */
export class VipDailyGiftLayer extends ActivityBaseLayerComponent {
  p_hideNode = bind(Node);
  protected override msgMap = VipDailyGiftSubMsgMap;
  protected override activityOverText = '该活动已结束!';

  /**
   * Kept up to date by refreshSubContent, because refresh needs the current page's command and
   * showOffer must know whether the plan is open.
   */
  private shown = Page.VIPINFO;

  override onLoad(): void {
    // The room's icon passes 1 here and so lands on the gifts; without data the window starts at
    // page 0.
    this.defaultTag = Number(PopDataLayer.of(this).data ?? Page.VIPINFO);
    super.onLoad();
    this.switchTagDelegate = (_, index) => RedPointManager.emitRedFirstShowClick(VipDailyGiftRedType[index]);
    this.listen(CmdCode.VIP_DAILY_GIFT_PAGE, buildProto.VipDailyGiftPageResp, this.showOffer);
    this.sendLoginMsg(CmdCode.VIP_DAILY_GIFT_PAGE);
  }

  override refreshSubContent(index: number, data?: unknown): void {
    this.shown = index;
    super.refreshSubContent(index, data);
  }

  /** Buys a gift, or claims a task of the plan. */
  claim(awardType: number, awardId: number): void {
    void playTurn(
      this,
      request(CmdCode.VIP_DAILY_GIFT_AWARRD, buildProto.VipDailyGiftAwardResp, buildProto.VipDailyGiftAwardReq, {
        awardType,
        awardId,
      }),
      {
        refresh: () => this.refresh(),
      },
    );
  }

  private refresh(): void {
    ask(VipDailyGiftSubMsgMap[this.shown].cmdCode, CmdCode.VIP_DAILY_GIFT_PAGE);
  }

  private showOffer({ rp1, rp2, rp3 }: VipDailyGiftPageResp): void {
    // The array position is the page number: replies of 0, 1, 0 light the dot of the gifts alone.
    [rp1, rp2, rp3].forEach((dot, page) => RedPointManager.setNodeVisibleByKey(VipDailyGiftRedType[page], dot !== 0));
    this.p_hideNode.active = rp3 !== NO_PLAN;
    // A player who has the plan open when it is withdrawn is moved to the privileges.
    if (rp3 === NO_PLAN && this.shown === Page.PLAN) this.changeView(Page.VIPINFO);
  }
}

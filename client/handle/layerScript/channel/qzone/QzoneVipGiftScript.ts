/*
 * Shows two gift lists, one for the level whose gift can be claimed and one for the level after
 * it, and claims the first. All drawing happens in showPage, which runs on each page reply;
 * loading and claiming just ask for that page. The button's state therefore comes from the server
 * and isn't changed locally.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type QQzoneVipGiftPageResp } from '@game/common/proto';
import { bind, Button, Label, Node, ScrollView } from '@game/engine';
import { fillShelf, GRANTED } from './gifts';
import { takeAwards } from '../../award/credit';

const cell = 'fish/qzone/vipgift/qzoneVipGiftItemView';
const CLAIMABLE = 0;

/** The gift for the player's VIP level at the host, and that of the next level. */
export class QzoneVipGiftScript extends WebsocketComponent {
  p_latestVip = bind(Label);
  p_getVip = bind(Label);
  p_getLayout = bind(Node);
  p_nextLayout = bind(Node);
  p_getScrollView = bind(ScrollView);
  p_nextScrollView = bind(ScrollView);
  p_getBtn = bind(Button);
  p_getNode = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.QZONE_VIP_GIFT_PAGE, buildProto.QQzoneVipGiftPageResp, this.showPage);
    this.sendLoginMsg(CmdCode.QZONE_VIP_GIFT_PAGE);
  }

  async getClick(): Promise<void> {
    const reply = await this.askLoginData(CmdCode.QZONE_VIP_GIFT_AWARD, buildProto.QQzoneVipGiftAwardResp);
    if (reply?.success === GRANTED) takeAwards(reply.gifts, true);
    else if (reply) void ResourceLoadUtil.openTips({ str: reply.reason });
    // Asked for after a grant, a refusal and a missing answer alike, so that the view shows what
    // the server now holds.
    this.sendLoginMsg(CmdCode.QZONE_VIP_GIFT_PAGE);
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private showPage({ vipLevel, giftVipLevel, gifts, nextGifts, giftStatus }: QQzoneVipGiftPageResp): void {
    this.p_latestVip.string = `VIP${vipLevel}`;
    this.p_getVip.string = `VIP${giftVipLevel}`;
    this.p_getNode.active = vipLevel >= 1;
    this.p_getBtn.interactable = giftStatus === CLAIMABLE;
    // The two shelves load independently. Each layout is emptied before its new cells go in, so a
    // repeated page doesn't pile them up.
    void fillShelf(this, { cell, layout: this.p_getLayout, scrollView: this.p_getScrollView }, gifts);
    void fillShelf(this, { cell, layout: this.p_nextLayout, scrollView: this.p_nextScrollView }, nextGifts);
  }
}

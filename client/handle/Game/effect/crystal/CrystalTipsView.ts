import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { open, openInTurn } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { topView } from '@game/client/util/views/viewStack';
import { buildProto, CmdCode, type MallOpenResp, type MallOpenTipResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { CrystalTipsItemView } from './CrystalTipsItemView';

/** Follows the crystal vouchers that drop in the room, up to the opening of the gift mall. */
export class CrystalTipsView extends WebsocketComponent {
  p_tipsNode = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.MALL_OPEN_TIP, buildProto.MallOpenTipResp, this.showTip);
    this.listen(CmdCode.MALL_OPEN, buildProto.MallOpenResp, this.enterMall);
  }

  private showTip(tip: MallOpenTipResp): void {
    // In the queue, so that it doesn't lie over the show of a new level.
    if (tip.currentNum === 1) openInTurn(POPVIEW_MESSAGE_LIST_ENUM.REDPACK, ViewConstantVals.CRYSTALTIPSANIMATION);
    this.p_tipsNode.component(CrystalTipsItemView).setData(tip);
  }

  private async enterMall({ flag }: MallOpenResp): Promise<void> {
    if (!flag) return;
    this.p_tipsNode.active = false;
    const { isOpen } = await this.fetchGameData(CmdCode.GIFT_SHOP_ISOPEN, buildProto.IsOpenGiftShopResp);
    if (!isOpen) return;
    // The player has pressed for the mall, so it waits only for a view that he has opened since.
    if (topView()) openInTurn(POPVIEW_MESSAGE_LIST_ENUM.AWAITED, ViewConstantVals.GAMEGIFTSHOPVIEW);
    else open(ViewConstantVals.GAMEGIFTSHOPVIEW);
  }
}

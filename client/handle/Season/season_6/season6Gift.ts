/*
 * Lists gift packs for sale and starts a purchase when one is tapped. onLoad listens first and
 * then requests the page; the reply fills the rows that already exist under gifts, pairing them
 * with the offers by index. Each buy button carries its pack id as a string, which clickBuyGift
 * uses to look the pack up again.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type CmLibaoPage } from '@game/common/proto';
import { bind, type ClickEvent, Handler, Node } from '@game/engine';
import { Season6DataConfig } from './season6Data';

/** The packs that hold what a march costs. */
export class season6Gift extends WebsocketComponent {
  gifts = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.SEASON_WCZB_LIBAO_PAGE, buildProto.CmLibaoPage, this.initView);
    this.sendGameMsg(CmdCode.SEASON_WCZB_LIBAO_PAGE);
  }

  initView({ libaos }: CmLibaoPage): void {
    this.gifts.children.forEach((row, index) => {
      const offer = libaos.at(index);
      // A row beyond the last offer is left untouched.
      if (!offer) return;
      const pack = GameUtil.getGiftPackPropInfo(offer.libaoId);
      const giftLeftTimes = offer.limit - offer.bought;
      const cost = { id: ConstantVals.PROPDATA_GIFTID, count: pack?.price ?? 0 };
      const item = row.component(CustomGiftItem).setGiftItem({ giftID: offer.libaoId, giftLeftTimes, cost });
      // With a limit of 5 and 5 bought, giftLeftTimes is 0 and the button is off; 4 bought leaves
      // it on with 1.
      item.BuyBtn.interactable = giftLeftTimes > 0;
      item.BuyBtn.onClick = Handler.of<season6Gift>(this, 'clickBuyGift', String(offer.libaoId));
    });
  }

  clickBuyGift({ target }: ClickEvent, packId: string): void {
    GameUtil.unMadClick(target);
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (pack) GameUtil.buyTicketPackage(pack.cid, chestOf(Number(packId)));
  }

  clickCloseCb(): void {
    closeViews(Season6DataConfig.SubViewConfig.GIFT);
  }
}

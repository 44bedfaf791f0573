/*
 * Lists the material packs in a fixed row of slots and starts their purchase. It asks for the
 * packs once on load, and the answer is sorted into `_data`, whose order is that of the slots. A
 * buy button passes only its slot number, which is looked up in the same array, so the two orders
 * must stay equal.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, type CannonWingLibao, type CannonWingUpgradeLibaoPageResp, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, Node } from '@game/engine';
import { WingCannonConfig } from './WingCannonConfig';

/**
 * Compares as a number, so that "DJ_9" comes before "DJ_10", which a comparison of texts would
 * turn round.
 */
const numberOf = ({ id }: CannonWingLibao) => Number(id.replace('DJ_', ''));

/** Sells the materials of the stars. */
export class CannonUpLvGift extends WebsocketComponent {
  /** Its children are the slots. */
  gifts = bind(Node);

  private _data: CannonWingLibao[] = [];

  override onLoad(): void {
    this.listen(CmdCode.CANNON_WING_UPGRADE_LIBAO_PAGE, buildProto.CannonWingUpgradeLibaoPageResp, this.initView);
    this.sendLoginMsg(CmdCode.CANNON_WING_UPGRADE_LIBAO_PAGE);
  }

  initView({ libaoInfo }: CannonWingUpgradeLibaoPageResp): void {
    this._data = libaoInfo.toSorted((a, b) => numberOf(a) - numberOf(b));
    this.gifts.children.forEach((node, slot) => {
      const gift = this._data.at(slot);
      const pack = gift && GameUtil.getGiftPackPropInfo(gift.id);
      // Slots beyond the last pack are hidden.
      node.active = gift !== undefined;
      if (!gift || !pack) return;
      const cost = { id: ConstantVals.PROPDATA_GIFTID, count: pack.price };
      const item = node.component(CustomGiftItem).setGiftItem({ giftID: gift.id, giftLeftTimes: gift.remain, cost });
      item.BuyBtn.autoGrey = true;
      item.BuyBtn.interactable = gift.remain > 0;
    });
  }

  clickBuyGift(_event: ClickEvent, slot: string): void {
    const gift = this._data.at(Number(slot));
    // A pack with none left, or a slot without a pack, ends here without a purchase.
    const pack = gift?.remain ? GameUtil.getGiftPackPropInfo(gift.id) : null;
    if (pack) GameUtil.buyTicketPackage(pack.cid, chestOf(Number(slot)));
  }

  clickCloseCb(): void {
    closeViews(WingCannonConfig.view.GIFT_VIEW);
  }
}

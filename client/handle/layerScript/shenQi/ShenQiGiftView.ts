/*
 * Asks for the packs on loading and fills the fixed slots with them by index, leaving the purchase
 * itself to each slot's `BuyBtn`. When the view goes, it announces this by a global event.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type ShenQiLiBaoPageResp } from '@game/common/proto';
import { bindAll, events, Label, Node, RichText } from '@game/engine';

/**
 * By slot, in the order of `p_giftNodeAry`; a further slot needs a colour here.
 */
const _leftLbColor = ['#12878f', '#9c4dc1', '#bf4e16'];

/** Three packs of stones, each sold a few times a day. */
export class ShenQiGiftView extends WebsocketComponent {
  p_giftNodeAry = bindAll(Node);

  override onLoad(): void {
    this.listen(CmdCode.SHEN_QI_LI_BAO_PAGE, buildProto.ShenQiLiBaoPageResp, this.showPacks);
    this.sendLoginMsg(CmdCode.SHEN_QI_LI_BAO_PAGE);
  }

  /**
   * Emitted on destruction and not in the close handler, so that it goes out however the view is
   * closed.
   */
  override onDestroy(): void {
    events.emit(ConstantVals.NOTIFY_SHENQIREFRESHRIGHTINFO);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private showPacks({ liBaoList }: ShenQiLiBaoPageResp): void {
    this.p_giftNodeAry.forEach((slot, index) => {
      const offer = liBaoList.at(index);
      const pack = offer && GameUtil.getGiftPackPropInfo(offer.liBaoId);
      // A slot is hidden and left unfilled if the reply has no offer for it or no pack is found
      // for the offer's id.
      slot.active = Boolean(pack);
      if (!pack) return;
      const { leftTimes, oldPrice } = offer;
      slot.get('leftTimes', RichText).string =
        `<color=${_leftLbColor[index]}>今日剩余<color=#ff2c2c>${leftTimes}</c>次</c>`;
      slot.get('label', Label).string = `原价:${oldPrice}`;
      GameUtil.setAwardDoubleColumn(slot.get('ly'), pack.awards);
      const img = 'fish/shenQi/res/libao';
      // The maximum is what is left and not the daily limit, so the count starts at 0: with 3
      // left, the button gets 0 of 3.
      slot.get('buyBtnB', BuyBtn).setDataB({ dj: pack.cid, currentBuyCnt: 0, maxBuyCnt: leftTimes, img });
    });
  }
}

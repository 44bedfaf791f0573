/*
 * Shows two first-charge packs side by side and sells one of them. The server's page is kept and
 * its packs are dealt out to the halves by position. That position ties everything together: the
 * same index picks the pack, its half, its button and its title. The page also says whether the
 * first charge is already done, which stops a purchase of either pack.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { amountText, awardCountText } from '@game/client/util/amountText';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { tell } from '@game/client/util/shorthands';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type FirstChargeInfoResp, type FirstChargeLiBao } from '@game/common/proto';
import { bind, bindAll, Button, Component, Label, Sprite, SpriteFrame } from '@game/engine';
import { payWithMoney } from '../../coupons/goods';
import { FirstRechargeView } from './FirstRechargeView';

/**
 * In the order of the server's list and of `halves`, since all three are read with one index.
 */
const TITLES = ['6元首冲礼包', '12元首冲礼包'];

/** One of the two packs. */
export class FirstRechargeHalf extends Component {
  expLab = bind(Label);
  beansLab = bind(Label);
  slots = bindAll(PropSlot);
  buyBtn = bind(Button);
  moneySign = bind(Sprite);
  priceLab = bind(Label);
  ticketFrame = bind(SpriteFrame);

  show({ liBaoId, price, addExp, items: [first, ...items] }: FirstChargeLiBao): void {
    this.expLab.string = MathUtil.getNumStrKeepPointTwo(addExp);
    // The first item belongs to the beans label and never reaches a slot. If it is not the score,
    // the label is left alone.
    if (first?.id === PropId.SCORE) this.beansLab.string = amountText(first.count, true);
    // For the items [beans, A, B] and three slots, A and B fill the first two and the third is
    // hidden.
    this.slots.forEach((slot, index) => {
      const item = items.at(index);
      slot.node.active = item !== undefined;
      if (item) slot.show(item.id, awardCountText(item.id, item.count));
    });
    GameUtil.converMoneyImage(liBaoId, this.moneySign, this.ticketFrame);
    this.priceLab.string = String(PlatformAPI.instance.conversionMoney(price, liBaoId, this.priceLab.node));
  }
}

/** The first charge as two packs, for money or for coupons. */
export class FirstRechargeLayerScript extends FirstRechargeView {
  halves = bindAll(FirstRechargeHalf);

  private page?: FirstChargeInfoResp;

  override start(): void {
    this.listen(CmdCode.NEW_SUPER_CHARGE_INFO, buildProto.FirstChargeInfoResp, this.show);
    this.sendLoginMsg(CmdCode.NEW_SUPER_CHARGE_INFO);
  }

  /**
   * The lock on the list of pop-up views is released however this view goes away, not only by its
   * close button.
   */
  override onDestroy(): void {
    GameUtil.setPopViewListUnLock();
    super.onDestroy();
  }

  /**
   * `place` arrives as text from the button. Before the page has come, or for an index past the
   * list, there is no pack and nothing happens.
   */
  onClickBuy(_event: unknown, place: string): void {
    const index = Number(place);
    const pack = this.page?.liBaoList.at(index);
    if (!pack) return;
    void GameUtil.onDealBtnStatus(this.halves[index].buyBtn);
    // Set before the check of `hasDone`, so it also holds when the purchase is turned down.
    this.isPopMall = false;
    if (this.page?.hasDone) return tell('你已购买过此礼包!');
    const { liBaoId: cid, price } = pack;
    GameUtil.buyShop(() => payWithMoney(TITLES[index], price, cid), {
      cid,
      propName: TITLES[index],
      propCount: 1,
      image: SPECIALSHOPICONPATH.shouchong,
      // Wrapped in an arrow function so that `onClickClose` keeps its `this`.
      callBack: () => this.onClickClose(),
    });
  }

  private show(page: FirstChargeInfoResp): void {
    this.page = page;
    // Packs beyond the last half are ignored.
    page.liBaoList.forEach((pack, index) => this.halves.at(index)?.show(pack));
  }
}

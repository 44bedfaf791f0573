/*
 * Offers the packs that the server lists for this player and sells them under one shared count of
 * purchases. The page is asked for on load, and its answer is kept so that a click can turn a slot
 * number into a pack id. A purchase takes one of two ways, depending on whether the pack is paid
 * with coupons. A bought pack closes the view, either through the server's push or after the
 * coupon purchase has played out. A separate button swaps this view for the one with the relief
 * pack.
 */
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type PoChanLiBaoPageResp } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';

const RELIEF_PACK = 'DJ_104';
/**
 * Slots count from 0 and pictures from 1, so slot 0 shows `libao1`.
 */
const pictureOf = (slot: number) => `fish/payGift/assistance/res/libao${slot + 1}`;

/** Up to three discounted packs for a player who is broke. They share one limit. */
export class assistanceMainView extends WebsocketComponent {
  p_nodeAry = bindAll(Node);
  choicesLeft = bind(Label);
  reliefPackBtn = bind(Node);

  /**
   * The last page received. `onClickBuy` reads pack ids from it, so nothing can be bought before
   * it is there.
   */
  private _data?: PoChanLiBaoPageResp;

  override onLoad(): void {
    // The button is hidden if the relief pack is not known to the client, as its click would have
    // nothing to open.
    this.reliefPackBtn.active = GameUtil.getGiftPackPropInfo(RELIEF_PACK) !== null;
    this.listen(CmdCode.PO_CHAN_LI_BAO_PAGE, buildProto.PoChanLiBaoPageResp, this.show);
    this.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, null, () => this.onClickClose());
    this.sendGameMsg(CmdCode.PO_CHAN_LI_BAO_PAGE);
  }

  onClickBuy(_event: unknown, slot: string): void {
    const liBaoId = this._data?.itemList.at(Number(slot))?.liBaoId;
    if (!liBaoId) return;
    // The command of the seat takes coupons only.
    if (!GameUtil.getIsGiftCharge(liBaoId)) return GameUtil.buyTicketPackage(liBaoId, pictureOf(Number(slot)));
    // The confirmation can come after this view has been destroyed, so `isValid` is checked before
    // the order is sent.
    const okCallBack = () => this.isValid && void this.buy(liBaoId);
    GameUtil.buyTicketPackageCustomSendMsg(liBaoId, pictureOf(Number(slot)), { page: this, okCallBack });
  }

  onClickReliefPack(): void {
    const pack = GameUtil.getGiftPackPropInfo(RELIEF_PACK);
    if (!pack) return;
    this.onClickClose();
    // These fields are what the bankruptcy view reads on load: the id and price for its order, the
    // items for its lines.
    open(ViewConstantVals.BANKRUPTCYVIEW, {
      liBaoId: pack.cid,
      price: GameUtil.getPriceInMoney(pack),
      items: pack.awards,
    });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.assistanceMainView);
  }

  /**
   * Goes out on the game channel. If `playTurn` resolves to a false value, the view stays open and
   * the player can choose again.
   */
  private async buy(liBaoId: string): Promise<void> {
    const purchase = request(
      CmdCode.PO_CHAN_LI_BAO_BUY,
      buildProto.PoChanLiBaoBuyResp,
      buildProto.PoChanLiBaoBuyReq,
      { liBaoId },
      { onGameChannel: true },
    );
    if (await playTurn(this, purchase)) this.onClickClose();
  }

  private show(page: PoChanLiBaoPageResp): void {
    this._data = page;
    // With `maxTimes` 3 and `buyTimes` 1, the label says that 2 more may be chosen.
    this.choicesLeft.string = `还可任选${page.maxTimes - page.buyTimes}款，继续出海`;
    // The place in the list decides the slot: with 2 packs and 3 slots, the last slot is hidden. A
    // later page can show it again, because `active` is set both ways.
    this.p_nodeAry.forEach((slot, index) => {
      const item = page.itemList.at(index);
      slot.active = item !== undefined;
      if (!item) return;
      const tag = slot.child('biaoqian1');
      if (tag) tag.active = item.givePrev;
      slot.get('zhekou/ly/label', Label).string = item.discount;
      const pack = GameUtil.getGiftPackPropInfo(item.liBaoId);
      if (!pack) return;
      // The cells set the pace, not the awards: a cell past the last award is given undefined for
      // id and count.
      slot.get('awardNode').children.forEach((cell, place) => {
        const award = pack.awards.at(place);
        cell
          .component(AwardIconComponent)
          .setIconCustomCountPrefix(award?.id, award?.count, { prefix: 'x', showPropName: true });
      });
      slot.get('was/oldPrice', Label).string = String(item.oldPrice);
      void GameUtil.addShenQiBonusInfoViewV2(this, {
        childNode: slot,
        dj: pack.cid,
        viewType: SQConstanVals.viewType.ZLLB,
      });
      // Each button gets the counts of the page and not of its own pack, because the limit is
      // shared.
      const btn = slot.get('buyBtn');
      btn.getComponent(BuyBtn)?.setData({ dj: pack.cid, currentBuyCnt: page.buyTimes, maxBuyCnt: page.maxTimes, btn });
    });
  }
}

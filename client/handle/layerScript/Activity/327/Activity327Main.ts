/*
 * Keeps the player's cart as a list of goods ids with a running total, beside the last page from
 * the server. A page fills the shelf. Cells of the shelf and the cart emit global events with an
 * id, and the handlers here change the list and pass the price difference to `setPayPrice`, which
 * redraws both prices and the discount tip. Buying sends the whole list, and the cart is emptied
 * on success as well as when the answer is lost.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { closeViews, open } from '@game/client/util/shorthands';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type DoubleElevenDiscount, type DoubleElevenPageResp } from '@game/common/proto';
import { bind, events, Label, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { Activity327ConstanVals, Activity327NotifyEvent } from './Activity327ConstanVals';
import { Activity327ShopItem } from './Activity327ShopItem';
import { Activity327ShoppingCart } from './Activity327ShoppingCart';

/** The double-eleven shop: a shelf of goods, and a cart that costs less the more is in it. */
export class Activity327Main extends WebsocketComponent {
  /** A cell of the shelf, and one of the cart. */
  p_leftPre = bind(Prefab);
  p_rightPre = bind(Prefab);
  p_timeTips = bind(Label);
  p_tips = bind(Label);
  p_priceLb = bind(Label);
  p_payPriceLb = bind(Label);
  p_priceTipsLb = bind(Label);
  p_leftShopNode = bind(Node);
  p_rightShoppingCartNode = bind(Node);

  private readonly _maxBuyCount = 5;
  private readonly _maxShopCount = 15;
  private page?: DoubleElevenPageResp;
  /** The ids of what is in the cart, in the order in which it was added. */
  private cart: number[] = [];
  private total = 0;

  /** The first that the cart's total reaches. */
  private get discount(): DoubleElevenDiscount | undefined {
    // The list must run from the highest amount down. With steps 500 less 100 and 200 less 30, a
    // total of 450 skips the first and takes 30 off. In rising order a total of 500 would stop at
    // 200 and get only 30.
    return this.page?.discountList.find(({ amount }) => this.total >= amount);
  }

  private get price(): number {
    // Below the smallest step nothing is taken off. A total of 450 with a reduction of 30 costs
    // 420.
    return this.total - (this.discount?.reduce ?? 0);
  }

  override onLoad(): void {
    // The handlers are in place before the page is asked for, so that its answer finds them.
    this.listen(CmdCode.DOUBLE_ELEVEN_PAGE, buildProto.DoubleElevenPageResp, this.showPage);
    events.on(Activity327NotifyEvent.ACTIVITY327_ADDSHOPPINGCART, this.addShoppingCart, this);
    events.on(Activity327NotifyEvent.ACTIVITY327_REMOVESHOPPINGCART, this.removeShoppingCart, this);
    this.sendLoginMsg(CmdCode.DOUBLE_ELEVEN_PAGE);
    PlatformAPI.instance.fixUIOnStart(Activity327ConstanVals.FESTIVAL11.name, this);
  }

  addShoppingCart(id: number): void {
    const goods = this.goodsOf(id);
    // An unknown id or a full cart is dropped before the sound plays. The same goods may be added
    // repeatedly, since the id isn't compared with those already there.
    if (!goods || this.cart.length >= this._maxBuyCount) return;
    MusicManger.playEffectAt('fish/activity/327/drop');
    this.cart.push(id);
    addRow(this.p_rightShoppingCartNode, this.p_rightPre, Activity327ShoppingCart).show(goods);
    this.setPayPrice(goods.tprice);
  }

  removeShoppingCart(id: number): void {
    // Of equal ids the first one goes, whichever cell was pressed. They cost the same, so the
    // total still fits. The pressed cell destroys its own node.
    const place = this.cart.indexOf(id);
    if (place < 0) return;
    this.cart.splice(place, 1);
    this.setPayPrice(-(this.goodsOf(id)?.tprice ?? 0));
  }

  /**
   * Takes a difference, not a new total: a price when goods are added, its negative when they are
   * removed, and 0 to redraw with a new page's discounts.
   */
  setPayPrice(change: number): void {
    if (!this.page) return;
    this.total += change;
    this.p_priceLb.string = `${this.total}点券`;
    this.p_payPriceLb.string = `${this.price}购买`;
    if (this.discount) this.showDiscount(this.discount);
    else this.resetPrieceReduceTips();
  }

  /** Shows the smallest step, as something to reach for. */
  resetPrieceReduceTips(): void {
    this.showDiscount(this.page?.discountList.at(-1));
  }

  onClickBuy(): void {
    if (!this.page || this.total === 0) return;
    // Having exactly the price is enough. With less, the mall opens and the cart stays for a later
    // try.
    if (GameUtil.userInfo.giftCount < this.price) return GameUtil.openMallFor(PropId.TICKET);
    const order = request(
      CmdCode.DOUBLE_ELEVEN_BUY,
      buildProto.DoubleElevenBuyResp,
      buildProto.DoubleElevenBuyReq,
      { ids: this.cart },
      { awardsOf: ({ items }) => items },
    );
    // Just `show` and `onLost` empty the cart, so a refused order leaves it as it was.
    void playTurn(this, order, {
      show: () => {
        MusicManger.playEffectAt('fish/activity/327/till');
        this.emptyCart();
      },
      // Uses nothing of this view, so the awards and the new score can be shown even if the shop
      // was closed before the answer came.
      present(items, { totalScore }) {
        GameUtil.onShowAwardLayerByTooolItem(items);
        BackpackManager.refreshHallAllScore(totalScore);
      },
      // Without an answer the cart may have been paid, and mustn't be so again by the next press.
      onLost: () => this.emptyCart(),
    });
  }

  onRule(): void {
    open(Activity327ConstanVals.FESTIVAL11RULE, this.page?.playRule ?? '');
  }

  onClose(): void {
    closeViews(Activity327ConstanVals.FESTIVAL11);
  }

  private goodsOf(id: number) {
    return this.page?.itemList.find(goods => goods.id === id);
  }

  private showPage(page: DoubleElevenPageResp): void {
    this.page = page;
    this.p_leftShopNode.destroyAllChildren();
    // Goods beyond the fifteenth get no cell.
    for (const goods of page.itemList.slice(0, this._maxShopCount))
      addRow(this.p_leftShopNode, this.p_leftPre, Activity327ShopItem).show(goods);
    this.p_timeTips.string = page.actTime;
    this.p_tips.string = page.tips;
    // The cart keeps what the player has put there.
    this.setPayPrice(0);
  }

  private showDiscount(step?: DoubleElevenDiscount): void {
    // A step of 200 less 30 reads '满200减30'. Without any step the label is blank.
    this.p_priceTipsLb.string = step ? `满${step.amount}减${step.reduce}` : '';
  }

  private emptyCart(): void {
    this.p_rightShoppingCartNode.destroyAllChildren();
    // A new array, not a cleared one: the order built in `onClickBuy` refers to the old array,
    // whose ids must stay as they were.
    this.cart = [];
    // Taking the total from itself gives 0, and the labels follow by the usual path, down to the
    // tip for the smallest step.
    this.setPayPrice(-this.total);
  }
}

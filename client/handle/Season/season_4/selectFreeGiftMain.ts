/*
 * Lets the player fill two packs from the day's goods and buy each with tickets. A page from the
 * server updates the list, the buttons and the countdown; a click on a row puts its item into the
 * chosen cart, and a touch on a slot chooses that cart and frees what lies there. List and carts
 * share the same Item objects, so a status set through one shows in the other. A purchase empties
 * its cart and asks for the page again, and the end of the countdown clears everything first.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import { closeViews } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type FreePickPack, type SeasonZxhlMainPageResp } from '@game/common/proto';
import { Animation, bind, bindAll, Button, type ClickEvent, events, Label, List, Node, Sprite } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { SeasonActConfig } from '../season_1/SeasonOneData';
import { SeasonNames } from '../seasonNames';

/** What keeps an item from being picked. */
enum Status {
  BOUGHT,
  IN_CART,
}

interface Item {
  id: number;
  propId: number;
  count: number;
  /** In tenths of the price; 10 is none. */
  discount: number;
  /**
   * Unset while the item is free to be picked.
   */
  status?: Status;
}

/** The packs' types are one more. */
const Cart = { left: 0, right: 1 } as const;
/**
 * By cart: two slots on the left, four on the right.
 */
const SLOTS = [2, 4];
const FULL_PRICE = 10;

/** Two packs whose contents the player picks from the day's list. */
export class selectFreeGiftMain extends WebsocketComponent {
  /** By cart. */
  p_selectShopCarLigthBg = bindAll(Node);
  p_leftShopCarContentAry = bindAll(Node);
  p_rightShopCarContentAry = bindAll(Node);
  p_leftRefrshTime = bind(Label);
  p_list = bind(List);
  p_leftBuyBtn = bind(BuyBtn);
  p_rightBuyBtn = bind(BuyBtn);

  /**
   * A position in the list and not an id; null until a first row has been clicked.
   */
  private _currentSelectShopIndex: number | null = null;
  private _currentSlectShopCar: number = Cart.left;
  private _shopListData: Item[] = [];
  /**
   * Null is a free slot. Each cart gets an array of its own, whose length stays fixed.
   */
  private readonly _shopCarContent = SLOTS.map(count => Array<Item | null>(count).fill(null));
  private _resp: SeasonZxhlMainPageResp | null = null;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZXHL_MAIN_PAGE, buildProto.SeasonZxhlMainPageResp, page => {
      this._resp = page;
      this.refreshInfo();
    });
    const timer = this.addComponent(TimerUtile);
    // Both callbacks are set before the page is requested, because its reply starts the timer.
    timer.secondCallBack = seconds => this.refreshLeftT(seconds);
    timer.timeOverCallBack = () => this.startAfresh();
    this.sendGameMsg(CmdCode.SEASON_ZXHL_MAIN_PAGE);
    this.chooseCart(Cart.left);
  }

  /**
   * Tells the entrance whether a pack is still to be had today, which is so while its list of
   * chosen goods is empty. If no page ever came, nothing is known and the red dot stays as it is.
   */
  override onDestroy(): void {
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    if (!this._resp) return;
    const isDue = this._resp.libaoItems.some(({ choose }) => choose.length === 0);
    events.emit(SeasonNames.SeasonEntranceIconRedPointEvent, isDue);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.SEASON_4_SELECTFREEGIFT);
  }

  onClickItem(_event: ClickEvent, position: string): void {
    const item = this._shopListData[Number(position)];
    this._currentSelectShopIndex = Number(position);
    // The status is tested first, so that an item already taken never uses up a slot. With a full
    // cart the item stays free, and only the highlight moves.
    if (item.status === undefined && this.addShopCarContent(this._currentSlectShopCar, item))
      item.status = Status.IN_CART;
    this.renderList();
  }

  onClickLeftAdd(_event: ClickEvent, slot: string): void {
    this.setSelctShopCar(Cart.left, Number(slot));
  }

  onClickRightAdd(_event: ClickEvent, slot: string): void {
    this.setSelctShopCar(Cart.right, Number(slot));
  }

  listCall(row: Node, position: number): void {
    const { propId, count, status } = this._shopListData[position];
    const isChosen = position === this._currentSelectShopIndex;
    // The position doubles as the click's argument, which onClickItem turns back into a number.
    row.name = String(position);
    GameUtil.setButtonClickEvent<selectFreeGiftMain>(row.get('btn', Button), this, 'onClickItem', row.name);
    void BackpackManager.setSpriteFrameForItemId(this, propId, row.get('icon', Sprite), propId !== PropId.SCORE);
    row.get('count', Label).string = awardCountText(propId, count);
    row.get('ygm').active = status === Status.BOUGHT;
    row.get('ytj').active = status === Status.IN_CART;
    row.get('selectBg').active = isChosen;
    if (isChosen) row.get('selectBg', Animation).play();
  }

  /**
   * Merges the latest page into the list. Items that are already known are updated in place and so
   * keep their slot and status, which lets a page arrive in the middle of picking without emptying
   * the carts.
   */
  refreshInfo(): void {
    const { libaoItems = [], giftItems = [], nextRefreshSeconds = 0 } = this._resp ?? {};
    for (const pack of libaoItems) this.setBtnBaseInfo(this.buttonOf(pack.type), pack);
    const bought = new Set(libaoItems.flatMap(({ choose }) => choose));
    // Reads the field at each call, as clear() puts a new array there between the two uses below.
    const find = (id: number) => this._shopListData.find(it => it.id === id);
    // The next day's list may come before the timer has run out.
    if (giftItems.some(({ id }) => !find(id))) this.clear();
    for (const { id, toolItem, discount } of giftItems) {
      const item = find(id) ?? this.append(id);
      Object.assign(item, { propId: toolItem?.id, count: toolItem?.count, discount });
      // Set after the merge and over IN_CART, for what the server counts as bought is no longer
      // free.
      if (bought.has(id)) item.status = Status.BOUGHT;
    }
    this.renderList();
    this.setPriceLabel();
    this.node.component(TimerUtile).startTimerAndRunCall(nextRefreshSeconds);
  }

  /**
   * Counts the goods chosen against a maximum of one purchase: an unbought pack gives 0 of 1, one
   * bought with two goods gives 2 of 1.
   */
  setBtnBaseInfo(button: BuyBtn, { type, choose, price }: FreePickPack): void {
    button.setDataB({
      index: type,
      currentBuyCnt: choose.length,
      maxBuyCnt: 1,
      price,
      img: SPECIALSHOPICONPATH.meiyue,
      call: () => this.buy(type),
    });
  }

  refreshLeftT(seconds: number): void {
    const time = waitText(seconds);
    this.p_leftRefrshTime.string = `${time}后刷新`;
    for (const button of [this.p_leftBuyBtn, this.p_rightBuyBtn])
      button.node.get('ygm/label', Label).string = `${time}后可再次购买`;
  }

  /** The mean discount of what lies in the right cart, while that can be bought. */
  setPriceLabel(): void {
    // Goods at full price are left out of the mean: discounts of 8, 10 and 5 give (8 + 5) / 2 =
    // 6.5, shown as "6折".
    const discounts = this._shopCarContent[Cart.right].flatMap(item =>
      item && item.discount < FULL_PRICE ? item.discount : [],
    );
    // Takes the pack by its place in the page, so this relies on packs being sent in the order of
    // the carts. Before the first page it is false.
    const isOnSale = this._resp?.libaoItems[Cart.right]?.choose.length === 0;
    const tag = this.p_rightBuyBtn.node.get('biaoqian');
    tag.active = isOnSale && discounts.length > 0;
    // An empty list makes this NaN, which goes unused because the tag is then hidden.
    const mean = discounts.reduce((sum, discount) => sum + discount, 0) / discounts.length;
    if (tag.active) tag.get('label', Label).string = `${Math.floor(mean)}折`;
  }

  /** Puts the item into the first free slot, if there is one. */
  addShopCarContent(cart: number, item: Item): boolean {
    // A slot freed in the middle is therefore filled again before those after it.
    const slot = this._shopCarContent[cart].indexOf(null);
    if (slot === -1) return false;
    this.fillSlot(cart, slot, item);
    return true;
  }

  removeShopCarContent(cart: number, slot: number): void {
    const item = this._shopCarContent[cart][slot];
    // Touching an empty slot thus does no more than choose its cart.
    if (!item) return;
    this.fillSlot(cart, slot, null);
    // A bought item keeps its status, so clearing the cart cannot put it on offer again, whichever
    // comes first, the new page or the clearing.
    if (item.status === Status.IN_CART) item.status = undefined;
    this.renderList();
  }

  removeAllShopCarContetnt(cart: number): void {
    this._shopCarContent[cart].forEach((_item, slot) => this.removeShopCarContent(cart, slot));
  }

  setSelctShopCar(cart: number, slot: number): void {
    this.chooseCart(cart);
    this.removeShopCarContent(cart, slot);
  }

  private chooseCart(cart: number): void {
    this._currentSlectShopCar = cart;
    this.p_selectShopCarLigthBg.forEach((light, index) => (light.active = index === cart));
  }

  /**
   * The single place where a slot changes, which keeps the array, the slot's picture and the price
   * tag in step.
   */
  private fillSlot(cart: number, slot: number, item: Item | null): void {
    this._shopCarContent[cart][slot] = item;
    this.setPriceLabel();
    // Has to follow the order of Cart.
    const node = [this.p_leftShopCarContentAry, this.p_rightShopCarContentAry][cart][slot];
    const icon = node.get('sp', Sprite);
    icon.node.active = node.get('delete').active = item !== null;
    if (item) void BackpackManager.setSpriteFrameForItemId(this, item.propId, icon);
    node.get('count', Label).string = item ? awardCountText(item.propId, item.count) : '';
  }

  private buy(type: number): void {
    const pack = this._resp?.libaoItems.find(it => it.type === type);
    if (!pack) return;
    // Tickets are checked before the contents, so a player short of both hears of the tickets
    // first.
    if (GameUtil.userInfo.giftCount < pack.price) return GameUtil.ticketInsufficientTips();
    // Type 1 is cart 0. Empty slots fall out, so the length is the number of goods picked.
    const choose = this._shopCarContent[type - 1].flatMap(item => item?.id ?? []);
    if (choose.length < pack.limit) {
      briefTip(`购买数量不能小于${pack.limit}!`);
      return;
    }
    const purchase = roomRequest(CmdCode.SEASON_ZXHL_BUY, buildProto.SeasonZxlbBuyResp, buildProto.SeasonZxlbBuy, {
      type,
      choose,
    });
    void playTurn(this, purchase, {
      // Goes by the type in the reply, since the player may have chosen the other cart in the
      // meantime.
      show: reply => this.removeAllShopCarContetnt(reply.type - 1),
      refresh: () => this.sendGameMsg(CmdCode.SEASON_ZXHL_MAIN_PAGE),
    });
  }

  private startAfresh(): void {
    // Done before asking, so that yesterday's goods cannot be picked while the new list is on its
    // way.
    this.clear();
    this.sendGameMsg(CmdCode.SEASON_ZXHL_MAIN_PAGE);
  }

  private clear(): void {
    // The carts go first, because freeing a slot also resets the status of its item.
    for (const cart of Object.values(Cart)) this.removeAllShopCarContetnt(cart);
    this._shopListData = [];
    this.renderList();
  }

  private append(id: number): Item {
    // Placeholder values, which refreshInfo overwrites right after the call.
    const item = { id, propId: 0, count: 0, discount: FULL_PRICE };
    this._shopListData.push(item);
    return item;
  }

  private buttonOf(type: number): BuyBtn {
    return type - 1 === Cart.left ? this.p_leftBuyBtn : this.p_rightBuyBtn;
  }

  private renderList(): void {
    // Setting the number also redraws the rows when it has not changed, as after a click.
    this.p_list.numItems = this._shopListData.length;
  }
}

/*
 * Draws one good of the exchange shop as a row and starts its exchange. The shop view hands a page
 * entry to initExchangPropInfo, which joins it with the good's configuration from
 * GiftExchangeItemInfoMap and sets supply, price and button face. The row keeps the good's id and
 * looks the good up again when it is clicked or filtered. It sends no request itself: a click
 * emits an event or opens the phone view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Delivery, type ExchangeGood, freeCountOf, WEEKLY_SUB_MENU } from '@game/common/data/giftShop';
import type { FragmentMall2Item, FragmentMall2PageResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Sprite } from '@game/engine';
import { GiftExchangeItemInfoMap, SEND_EXCHANGE_EVENT, SHOW_PROP_DESC } from './GiftExchangeData';
import { showGoodIcon } from './goodIcon';

const REST_SECONDS = 1.5;

/** The row of one good in the exchange shop. */
export class GiftExchangeItem extends WebsocketComponent {
  icon = bind(Sprite);
  nameLab = bind(Label);
  descBtn = bind(Node);
  stockNode = bind(Node);
  stockLab = bind(Label);
  timeLab = bind(Label);
  tokenNode = bind(Node);
  tokenLab = bind(Label);
  fragmentLab = bind(Label);
  limitLab = bind(Label);
  /** Holds the button's faces "exchange_1" to "exchange_3". */
  stateNode = bind(Node);

  /**
   * Counts from 1. Set it before initExchangPropInfo, because showSupply picks the wording of the
   * limit by it.
   */
  SubTagIndex = 1;
  ExchangeID = 0;
  /** A free exchange takes none. */
  private tokenPrice = 0;

  set ItemShow(isShown: boolean) {
    this.node.active = isShown;
  }

  private get good(): ExchangeGood | undefined {
    return GiftExchangeItemInfoMap.get(this.ExchangeID);
  }

  /**
   * Both balances must cover their price. A good that is not in the map costs Infinity fragments,
   * so it never counts as affordable.
   */
  isAffordable({ fragmentCount, tokenCount }: FragmentMall2PageResp): boolean {
    return fragmentCount >= (this.good?.fragmentCount ?? Infinity) && tokenCount >= this.tokenPrice;
  }

  initExchangPropInfo(entry: FragmentMall2Item): void {
    const good = GiftExchangeItemInfoMap.get(entry.itemId);
    if (!good) return;
    // Compares with the old id, so this must come before the assignment below. A refresh of the
    // same good then keeps its picture instead of loading it again.
    if (this.ExchangeID !== entry.itemId) void showGoodIcon(this, this.icon, good.icon, Number(good.icon));
    this.ExchangeID = entry.itemId;
    this.nameLab.string = good.name;
    this.descBtn.active = Boolean(good.desc);
    this.showSupply(good, entry);
    this.showPrice(good, entry);
    this.showFace(good, entry);
  }

  clickDescCb(): void {
    events.emit(SHOW_PROP_DESC, { state: true, pos: this.descBtn.worldPosition, text: this.good?.desc ?? '' });
  }

  clickExchange({ target }: ClickEvent): void {
    GameUtil.unMadClick(target, REST_SECONDS);
    const itemType = this.good?.itemType;
    // A good that goes to a phone sends nothing yet: its id becomes the data of the phone view,
    // which emits the exchange once it has a number and a code.
    if (itemType === Delivery.BY_PHONE) open(ViewConstantVals.GIFTEXCHANGE_PHONEVIEW, this.ExchangeID);
    else if (itemType === Delivery.AT_ONCE) {
      events.emit(SEND_EXCHANGE_EVENT, { prop_id: this.ExchangeID, phoneNumber: '', verify: '' });
    }
  }

  private showSupply({ selfBuyLimit }: ExchangeGood, entry: FragmentMall2Item): void {
    const { globalLeftCount, leftOffShelfMinutes, buyCount } = entry;
    this.stockNode.active = globalLeftCount > 0;
    this.stockLab.string = `${globalLeftCount}`;
    this.timeLab.node.active = leftOffShelfMinutes > 0;
    // The entry counts minutes and the formatter is given seconds: 1500 minutes go in as 90000.
    this.timeLab.string = `${MathUtil.converSecondTime(60 * leftOffShelfMinutes, 'd天%h时%m分')}后到期`;
    const period = this.SubTagIndex === WEEKLY_SUB_MENU ? '本周' : '今日';
    this.limitLab.node.active = selfBuyLimit !== 0;
    // Clamped so that a count above the limit shows 0: a limit of 5 with 7 bought gives 0, not -2.
    // A limit of 0 hides the label.
    this.limitLab.string = `${period}剩余 ${Math.max(0, selfBuyLimit - buyCount)} 次`;
  }

  private showPrice(good: ExchangeGood, { leftFreeCount }: FragmentMall2Item): void {
    const granted = freeCountOf(good, GameUtil.userInfo.newUserMemberOrder);
    // A free exchange waives the tokens only; the fragment price below stays. With 2 of 3 free
    // exchanges left the label reads 2/3 and isAffordable checks against 0 tokens.
    this.tokenPrice = leftFreeCount > 0 ? 0 : good.tokenCount;
    this.tokenNode.active = leftFreeCount > 0 || good.tokenCount > 0;
    this.tokenLab.string = leftFreeCount > 0 ? `限免 ( ${leftFreeCount}/${granted} )` : `${good.tokenCount}`;
    this.fragmentLab.string = `${Math.trunc(good.fragmentCount)}`;
  }

  private showFace({ buyMinVip }: ExchangeGood, { globalLeftCount }: FragmentMall2Item): void {
    const openFace = GameUtil.userInfo.newUserMemberOrder < buyMinVip ? 'exchange_2' : 'exchange_1';
    // An empty stock wins over the VIP face, so a good with none left shows "exchange_3" whatever
    // the player's rank.
    showOnly(this.stateNode, globalLeftCount === 0 ? 'exchange_3' : openFace);
    this.stateNode.get('exchange_2/desc', Label).string = `VIP${buyMinVip}专属`;
  }
}

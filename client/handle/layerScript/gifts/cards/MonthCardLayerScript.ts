/*
 * Shows a week card and a month card side by side and sells either one. The layer asks the server
 * for the card list and hands each card to its half by item id. A half then draws the awards and
 * the price and remembers the card, so that a later click knows what to buy. Names and prices come
 * from the client's own pack table, looked up by the card's `djId`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type MonthCardInfo, type MonthCardsInfoResp } from '@game/common/proto';
import { bind, Component, Label, Layout, Node } from '@game/engine';
import { payWithMoney } from '../../coupons/goods';

/** Of the card itself, and not of the automatic fire, for which only some servers ask a card. */
const CARD_PICTURE = 'fish/gifts/packs/monthCard';
/** By the number of daily awards, so that their row is always about as wide. */
const GAPS: Partial<Record<number, number>> = { 2: 176, 3: 46 };
/**
 * For any number of awards that `GAPS` does not list.
 */
const NARROW_GAP = 6;
const TIMES = { prefix: 'x' };

/** One card of the shop. */
export class MonthCardHalf extends Component {
  dayRow = bind(Layout);
  onceRow = bind(Node);
  priceLab = bind(Label);
  ticketMark = bind(Node);

  /**
   * Set by `show`. Until then `buy` has no card and returns.
   */
  private card?: MonthCardInfo;

  show(card: MonthCardInfo): void {
    const { djId, dayAwards, oneTimeAwards } = (this.card = card);
    // Two daily awards are set 176 apart and three 46, while four fall back to 6.
    this.dayRow.gap = GAPS[dayAwards.length] ?? NARROW_GAP;
    GameUtil.setAwardIconPrefixComponent(this.dayRow.node.children, dayAwards, TIMES);
    // An automatic-fire award is drawn as the card's picture with its name, the others as an icon
    // with a count such as x5. An award without a cell is skipped.
    oneTimeAwards.forEach(({ id, count }, index) => {
      const cell = this.onceRow.children.at(index)?.component(AwardIconComponent);
      if (!GameUtil.onCheckIsAutoFireProp(id)) cell?.setIconCustomCountPrefix(id, count, TIMES);
      else cell?.setIconCustomIdCount(CARD_PICTURE, BackpackManager.getPropNameForId(id));
    });
    // A pack that the table does not know shows a price of 0, and `buy` refuses it.
    const price = GameUtil.getGiftPackPropInfo(djId)?.price ?? 0;
    // Hidden first, so that it stays off for a price in money. Only the coupon branch hands the
    // mark on to the conversion.
    this.ticketMark.active = false;
    this.priceLab.string = GameUtil.getIsGiftCharge(djId)
      ? String(PlatformAPI.instance.conversionMoney(price, djId, this.ticketMark))
      : `${price}元购买`;
  }

  /**
   * Looks the pack up again at the click, so the order uses the table's price of that moment and
   * not the text on the label.
   */
  buy(): void {
    const pack = this.card && GameUtil.getGiftPackPropInfo(this.card.djId);
    if (!this.card || !pack) return;
    const { cid, name, price } = pack;
    GameUtil.buyShop(() => payWithMoney(name, price, cid), {
      cid,
      propCount: 1,
      image: BackpackManager.getIconPathForItemId(this.card.itemId),
    });
  }
}

/** The shop of the week card and the month card. The push that ends a purchase closes it. */
export class MonthCardLayerScript extends WebsocketComponent {
  week = bind(MonthCardHalf);
  month = bind(MonthCardHalf);

  override onLoad(): void {
    this.listen(CmdCode.MONTH_CARD_INFO, buildProto.MonthCardsInfoResp, this.show);
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.MONTHCARD.name, this);
  }

  /**
   * Sent from `start`, which runs after `onLoad`, so the listener is already in place when the
   * answer comes.
   */
  override start(): void {
    this.sendLoginMsg(CmdCode.MONTH_CARD_INFO);
  }

  onClickGoOnBuy(_event: unknown, card: string): void {
    // Any value other than 'week' buys the month card.
    (card === 'week' ? this.week : this.month).buy();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.MONTHCARD);
  }

  /**
   * Cards with another item id are ignored, and a half whose card is not in the list keeps its old
   * look.
   */
  private show({ cardList }: MonthCardsInfoResp): void {
    for (const card of cardList) {
      if (card.itemId === PropId.WEEK_CARD) this.week.show(card);
      if (card.itemId === PropId.MONTH_CARD) this.month.show(card);
    }
  }
}

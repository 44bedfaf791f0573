/*
 * Shows the player's contribution tickets, the gifts they buy and the most active members.
 * `onLoad` listens before it asks, and each reply goes to `showPage`, which keeps the page and
 * fills the labels, the list and the exchange panel from it. `listCall` and the click handlers
 * read that kept page. A press on a gift hands its price and id to the panel, whose exchange asks
 * for the page again on refresh, so the same listener brings the view up to date.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { ask, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LabourUnionIncomePage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node, Sprite } from '@game/engine';
import { ClubView } from '../ClubView';
import { ClubIncomeExchange } from './ClubIncomeExchange';

/** Contribution tickets: what the player holds, what they buy, and who has been most active. */
export class ClubIncomeMain extends ClubView {
  p_currentTicket = bind(Label);
  p_weektTicket = bind(Label);
  p_headAry = bindAll(Sprite);
  p_nameAry = bindAll(Label);
  p_vitalityAry = bindAll(Label);
  p_list = bind(List);
  /** Shown only to a player who may give tickets. */
  p_masterNodeAry = bindAll(Node);
  p_exchangeNode = bind(ClubIncomeExchange);

  /**
   * Undefined until the first reply, which is why the handlers reach into it with `?.`.
   */
  private page?: LabourUnionIncomePage;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_INCOME_PAGE, buildProto.LabourUnionIncomePage, this.showPage);
    ask(CmdCode.LABOUR_UNION_INCOME_PAGE);
  }

  /** Expects the nodes "propFrame" and "price". */
  listCall(row: Node, index: number): void {
    // The row's index is the gift's index in `goodList`; where there is no such gift, the row is
    // left as it is.
    const gift = this.page?.goodList[index];
    if (!gift) return;
    row.get('propFrame', PropFrameScript).onSetProp(gift.itemId, gift.itemCount, 0.8);
    row.get('price', Label).string = `${gift.price}`;
  }

  onShopExchangeClick({ target }: ClickEvent): void {
    // Goes from the pressed node to its row's index and from there to the gift, so the list must
    // keep the order of `goodList`.
    const gift = this.page?.goodList[this.p_list.indexOf(target)];
    GameUtil.unMadClick(target);
    if (!gift) return;
    // `showPage` has already given the panel its `myTicket`; with price and id it has what it
    // needs before it appears.
    this.p_exchangeNode.price = gift.price;
    this.p_exchangeNode.giftId = gift.gid;
    this.p_exchangeNode.node.active = true;
  }

  onWeekRuleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(ViewConstantVals.RULE, { str: this.page?.weekRule ?? '' });
  }

  onPlayerRuleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(ViewConstantVals.RULE, { str: this.page?.playRule ?? '' });
  }

  onMorePlayerClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The members view takes the smallest gift as its data, so it cannot open before the page has
    // come.
    if (this.page) open(ViewConstantVals.CLUBINCOMEMEMABERVIEW, this.page.giveMinCount);
  }

  onCloseClick(): void {
    this.onClickClose();
  }

  private showPage(page: LabourUnionIncomePage): void {
    // Has to be stored before `numItems` is set below, because `listCall` reads the gifts from
    // `this.page`.
    this.page = page;
    // A negative quota marks a player who may not give tickets. One with 0 left still sees the
    // nodes.
    for (const node of this.p_masterNodeAry) node.active = page.weekCanUse >= 0;
    this.p_weektTicket.string = `${page.weekCanUse}`;
    this.p_currentTicket.string = `${page.balance}`;
    this.p_exchangeNode.myTicket = page.balance;
    this.p_list.numItems = page.goodList.length;
    // Shows no more members than there are head sprites: with 3 sprites and 5 members, the first
    // 3. `p_nameAry` and `p_vitalityAry` are read with the same slot, so they need at least as
    // many entries as `p_headAry`.
    page.memList.slice(0, this.p_headAry.length).forEach(({ avatar, nickname, activities }, slot) => {
      GameUtil.newLoadHead(this, this.p_headAry[slot], avatar);
      this.p_nameAry[slot].string = ` ${withoutMarks(nickname)} `;
      this.p_vitalityAry[slot].string = `(${getNumStrKeepPointTwo(activities)}活跃) `;
    });
  }
}

/*
 * Shows one of two ranking boards with the player's own line, and below them the prizes that
 * points buy. The chosen board is kept in a field, so switching redraws from the stored page
 * without asking the server, and a new page keeps the choice. A tap on a prize opens the exchange
 * pop-up with that prize as its data.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiPrize, XiLeHuiRankPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, Node, type Toggle } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { YXXLH_RANK_EXCHANGE_STATE, YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';
import { showOnly } from '@game/client/util/Components/showOnly';

export const RankView = { TOTAL: 1, DAY: 2 } as const;

/**
 * One cost in the exchangeable state is enough to unlock the prize, whichever it is.
 */
const isUnlocked = ({ costs }: XiLeHuiPrize) =>
  costs.some(({ status }) => status === YXXLH_RANK_EXCHANGE_STATE.DUIHUAN);

/** The boards of the festival and of the day, and what the points can be exchanged for. */
export class Yxxlh_rank extends EventPage<XiLeHuiRankPage> {
  p_list_total = bind(List);
  p_list_every = bind(List);
  rank_total = bind(Node);
  rank_every = bind(Node);
  my_RankInfo_total = bind(RankListItem);
  my_RankInfo_every = bind(RankListItem);
  exList = bind(Node);
  leftScore = bind(Label);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.RANK];

  private _current_rank_view: number = RankView.TOTAL;

  clickOptionCb(_toggle: Toggle, view: string): void {
    // The choice is stored even before a page has come, and the first drawing then follows it.
    this._current_rank_view = Number(view);
    if (this.data) this.showBoard(this.data);
  }

  listCall(row: Node, index: number): void {
    // The row is looked up in the stored page by the index that the list passes. It must be the
    // same page that showBoard took the number of rows from.
    const { nickname, points, rank, awards } = this.rowsOf(this.data)[index];
    row.component(RankListItem).setInfo(nickname, points, rank, null, awards);
  }

  clickExchangeCb({ target }: ClickEvent, slot: string): void {
    const prize = this.data?.exList.at(Number(slot));
    // These are the tests behind the three faces in showPrize: only a prize with the 'duihuan'
    // face opens the pop-up.
    if (!prize || prize.leftExCount < 1 || !isUnlocked(prize)) return;
    GameUtil.unMadClick(target);
    open(ViewConstantVals.ACTIVITY_342_EXCHANGE, prize);
  }

  protected initView(page: XiLeHuiRankPage): void {
    this.showBoard(page);
    this.leftScore.string = String(page.leftPoint);
    const slots = this.exList.children;
    page.exList.slice(0, slots.length).forEach((prize, index) => this.showPrize(slots[index], prize, index));
  }

  private get isTotal(): boolean {
    return this._current_rank_view === RankView.TOTAL;
  }

  private rowsOf(page?: XiLeHuiRankPage) {
    // Before the first page, or without a list in it, the board simply has no rows.
    return (this.isTotal ? page?.rankList0 : page?.rankList1) ?? [];
  }

  private showBoard(page: XiLeHuiRankPage): void {
    const { isTotal } = this;
    this.rank_total.active = this.my_RankInfo_total.node.active = isTotal;
    this.rank_every.active = this.my_RankInfo_every.node.active = !isTotal;
    const [list, ownLine, own] = isTotal
      ? [this.p_list_total, this.my_RankInfo_total, page.myRank0]
      : [this.p_list_every, this.my_RankInfo_every, page.myRank1];
    // The count and the rows both come from rowsOf, so they belong to the same board as long as
    // the view is chosen before this runs.
    list.numItems = this.rowsOf(page).length;
    // Without an entry of the player's own, the line keeps what it showed before.
    if (own) ownLine.refreshMyInfo(own.rank, own.points, { name: own.nickname, award: own.awards });
  }

  private showPrize(slot: Node, prize: XiLeHuiPrize, index: number): void {
    const { propId, leftExCount, unlockPoints } = prize;
    slot.get('award', AwardIconComponent).setIconCustomCount(propId, BackpackManager.getPropNameForId(propId));
    // The label belongs to the lock face, and is filled whether or not that face is shown.
    slot.get('state/lock/score', Label).string = `累计${unlockPoints}积分解锁`;
    const openFace = isUnlocked(prize) ? 'duihuan' : 'lock';
    // Being used up outranks the lock: a prize with 0 left shows 'already_dh' even when it is
    // unlocked, and one with 2 left shows 'duihuan' or 'lock'.
    showOnly(slot.get('state'), leftExCount < 1 ? 'already_dh' : openFace);
    GameUtil.setButtonClickEvent<Yxxlh_rank>(slot.get('state', Button), this, 'clickExchangeCb', `${index}`);
  }
}

/*
 * Lets the player wish for fortune cards and exchange them, beside three inner pages that are
 * switched by tabs. Choosing a page sends its request, and the listener for the reply stores the
 * data and fills that page. List rows and clicks later read from the stored replies. Wishes and
 * exchanges go through playTurn, whose refresh asks for the affected pages again instead of
 * changing the shown numbers locally.
 */
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { SelectOption } from '@game/client/util/Components/tabs/SelectOption';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import {
  buildProto,
  type CaiShenBingo,
  type CaiShenFuKaExchangePage,
  type CaiShenFuKaInfoResp,
  type CaiShenFuKaOffer,
  type CaiShenFuKaPrayResp,
  type CaiShenLastBingoResp,
  CmdCode,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node } from '@game/engine';
import { CsFuKaConfig, CsFuKaEnum, onGameChannel } from './CsFuKaData';
import { keepNewCardCount, newCardCount, showCard } from './fortuneCards';

/**
 * Names of the inner pages' nodes, in the order of the tabs, since choosePage uses one index for
 * both.
 */
const PAGES = ['week1', 'myCard', 'week2'];
const [THIS_WEEK, MY_CARDS] = [0, 1];
/** The nodes of the three prizes in "week2". */
export const PRIZES = ['one', 'second', 'third'];
const CARDS_ON_PAGE = 4;
const ALL_CARDS = -1;

/** The wishes, beside three inner pages: this week's pool and exchange, the own cards, and last week's draw. */
export class CsWish extends ActivitySubContentBaseComponent {
  optionSps = bindAll(SelectOption);
  optionTagList = bind(TagList);
  /** Holds the inner pages. */
  subView = bind(Node);
  myCardList = bind(List);
  /** What is held of the wish item, and what a wish costs. */
  wishProp1 = bind(AwardIconComponent);
  wishProp2 = bind(AwardIconComponent);

  override subIndex = CsFuKaEnum.WISH;

  private _currentSubIndex = THIS_WEEK;
  private _data?: CaiShenFuKaExchangePage;
  private _myCardInfo?: CaiShenFuKaInfoResp;
  private _lastBingoResp?: CaiShenLastBingoResp;

  /**
   * The listeners are registered before the tag list gets its callback, so that they are ready
   * when the first page is asked for.
   */
  override onLoad(): void {
    keepNewCardCount(newCardCount());
    this.listen(CmdCode.CS_FUKA_EXCHANGE_PAGE, buildProto.CaiShenFuKaExchangePage, this.initView);
    this.listen(CmdCode.CS_FUKA_FUKA_INFO, buildProto.CaiShenFuKaInfoResp, this.showMyCards);
    this.listen(CmdCode.CS_FUKA_BINGO_INFO, buildProto.CaiShenLastBingoResp, this.initLastBingoInfo);
    this.optionTagList.setTagSelectEvent((_, index) => this.choosePage(index), THIS_WEEK);
  }

  /** On a return from the packs, which hold wish items. */
  setData(): void {
    // Until the first page has come there is nothing to refresh, and choosePage has its own
    // request for it.
    if (this._data) this.reqDataByIndex(THIS_WEEK);
  }

  /**
   * The own cards need a parameter, here the one for the whole collection; the other two pages are
   * asked for by command alone.
   */
  reqDataByIndex(page: number): void {
    if (page === MY_CARDS)
      this.sendGameMsg(CmdCode.CS_FUKA_FUKA_INFO, buildProto.CmOneIntParamReq, { param: ALL_CARDS });
    else this.sendGameMsg(page === THIS_WEEK ? CmdCode.CS_FUKA_EXCHANGE_PAGE : CmdCode.CS_FUKA_BINGO_INFO);
  }

  initView(page: CaiShenFuKaExchangePage): void {
    this._data = page;
    const { prayHave, prayCost } = page;
    this.wishProp1.setIconCustomCountPrefix(prayHave?.id, prayHave?.count, { prefix: ' x' });
    // Both icons show the same item, so this one also takes its id from what is held. Without a
    // cost in the reply, 1 is shown.
    this.wishProp2.setIconCustomCountPrefix(prayHave?.id, prayCost?.count ?? 1, { prefix: ' x' });
    this.initCurrentWeek(page.poolValue, page.items);
  }

  initCurrentWeek(pool: number, offers: readonly CaiShenFuKaOffer[]): void {
    this.subView.get('week1/lottly/awardPool', AwardPool).showBeans(pool, false);
    this.subView.get('week1/gifts').children.forEach((slot, index) => {
      // The prefab sets the number of slots: with 4 offers in 6 slots, slots 4 and 5 are hidden,
      // and offers beyond the last slot are not shown.
      slot.active = index < offers.length;
      if (slot.active) showOffer(slot, offers[index]);
    });
  }

  initLastBingoInfo(draw: CaiShenLastBingoResp): void {
    // Stored first, because winnersOf and the rows of the three lists read it.
    this._lastBingoResp = draw;
    PRIZES.forEach((name, index) => {
      const winners = this.winnersOf(index);
      const column = this.subView.get(`week2/${name}`);
      // One amount stands for the whole prize, namely the first of its scores. A prize without
      // winners shows 0, its tip and an empty list.
      const [prize = 0] = winners?.score ?? [];
      const count = winners?.nick.length ?? 0;
      column
        .get('award', AwardIconComponent)
        .setIconCustomCountPrefix(ConstantVals.PROPDATA_LUCKYSCORE, prize, { prefix: 'x' });
      column.get('tip').active = count === 0;
      column.get('scrollViewList', List).numItems = count;
    });
  }

  listCall(row: Node, index: number): void {
    // Rows below the count of new cards are marked as new. The count is read afresh for each row,
    // so a wish made meanwhile is taken into account.
    showCard(row, this._myCardInfo?.fuKa[index] ?? 0, index < newCardCount());
  }

  /** Renders a winner of the prize with that index. */
  initFuKaInfo(row: Node, index: number, prize: string): void {
    // The prize comes as text, "0" to "2", and is turned into the index that winnersOf expects.
    // Names and cards are parallel arrays, so one index fits both.
    const { nick = [], fuKa = [] } = this.winnersOf(Number(prize)) ?? {};
    row.get('name', Label).string = `昵称:${nick[index]}`;
    showCard(row.get('card'), fuKa[index]);
  }

  clickWishCb(_event: ClickEvent, times: string): void {
    const wish = request(
      CmdCode.CS_FUKA_PRAY,
      buildProto.CaiShenFuKaPrayResp,
      buildProto.CmOneIntParamReq,
      { param: Number(times) },
      onGameChannel,
    );
    void playTurn(this, wish, {
      present: (_, reply) => showWish(reply),
      refresh: () => {
        // This week's page is refreshed in any case, as it holds the count of wish items. The set
        // avoids a double request: on page 0 it holds just 0, on page 1 it holds 0 and 1.
        for (const page of new Set([THIS_WEEK, this._currentSubIndex])) this.reqDataByIndex(page);
      },
    });
  }

  clickCheckMoreCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Before the own cards have arrived there is nothing to hand over, so the click opens no
    // layer.
    if (this._myCardInfo) open(CsFuKaConfig.SubView.More, this._myCardInfo);
  }

  exchangeGift(_event: ClickEvent, slot: string): void {
    // The slot's number is an index into the offers as initCurrentWeek laid them out; the server
    // gets the offer's id, not its position.
    const param = this._data?.items[Number(slot)].id;
    const trade = request(
      CmdCode.CS_FUKA_EXCHANGE,
      buildProto.CmGetAwardsResp,
      buildProto.CmOneIntParamReq,
      { param },
      onGameChannel,
    );
    void playTurn(this, trade, { refresh: () => this.reqDataByIndex(THIS_WEEK) });
  }

  /** The first prize has the index 0. */
  private winnersOf(prize: number): CaiShenBingo | undefined {
    // The server counts prizes from 1, so index 0 looks for order 1. Entries are found by their
    // order, and may come in any sequence or be absent.
    return this._lastBingoResp?.bingo.find(({ order }) => order === prize + 1);
  }

  private choosePage(page: number): void {
    // Noted so that the refresh after a wish knows which page is open.
    this._currentSubIndex = page;
    this.reqDataByIndex(page);
    this.optionSps.forEach((option, index) => option.show(index === page));
    showOnly(this.subView, PAGES[page]);
  }

  private showMyCards(cards: CaiShenFuKaInfoResp): void {
    const count = cards.fuKa.length;
    this._myCardInfo = cards;
    // The page holds at most four rows: 7 cards give 4 rows here, and the rest can be seen in the
    // layer behind "more". That button shows from the first card on, not from the fifth.
    this.myCardList.numItems = Math.min(count, CARDS_ON_PAGE);
    this.subView.get('myCard/more').active = count > 0;
    this.subView.get('myCard/nothing').active = count === 0;
  }
}

function showOffer(slot: Node, { awards, limit, bought, cost }: CaiShenFuKaOffer): void {
  GameUtil.setAwardIconComponent(slot.get('awards').children, awards);
  // With a limit of 5 and 2 bought, 3 are left. At 5 of 5 the button below no longer counts as
  // available.
  slot.get('leftTimes', Label).string = `本周剩余:${limit - bought} 次`;
  const button = slot.get('buyBtn', BuyBtnPlus).setBtnInteractable(bought < limit, true);
  // An offer without a cost leaves the button's title and icon as they are.
  if (cost) button.setBtnTitle(awardCountText(cost.id, cost.count)).setBtnIcon(cost.id);
}

function showWish({ fuKa, awards }: CaiShenFuKaPrayResp): void {
  const { icon: img, name } = CsFuKaConfig.Prop;
  // The cards drawn are shown as a single item with their number as its count, ahead of the other
  // awards.
  const cards = { id: String(ConstantVals.PROPDATA_FUKA), count: fuKa.length, img, name };
  // Kept for listCall, which marks that many rows from the top: a reply with 3 cards marks rows 0
  // to 2.
  keepNewCardCount(fuKa.length);
  GameUtil.onShowAwardLayer([cards, ...awards]);
}

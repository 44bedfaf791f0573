/*
 * Shows the treasure page and sends its three kinds of order: exchanging an offer, refreshing the
 * offers and sharing the pot. setData keeps the whole reply in _data and passes the numbers to
 * setters that write the labels; listCall, initShowAward and the click handlers read _data later.
 * The clicks for an exchange or a refresh check the player's stock first and open a tip if it is
 * too small. Every order runs through play, which asks for the page again, so no count is worked
 * out on the client.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import { score } from '@game/common/data/props';
import { type Award, buildProto, CmdCode, type HouYiTreasuryInfoResp } from '@game/common/proto';
import { bind, Button, type ClickEvent, Handler, Label, List, Node } from '@game/engine';
import { ON_GAME_CHANNEL } from '../pageRequests';
import { ChangeSubViewEnum, ChangeTips } from './ChangeData';

/**
 * The states of an offer's card: OPEN shows the button and EXCHANGED the mark in its place. Any
 * other value hides both.
 */
const OfferState = { OPEN: 0, EXCHANGED: 1 };

/** The heavenly treasure: two offers for fine fire, the pool that they are drawn from, and the map that shares the pot. */
export class TianGongContent extends ActivitySubContentBaseComponent<HouYiTreasuryInfoResp> {
  token = bind(Label);
  all_fire = bind(Label);
  /** The tokens that the two refreshes cost. */
  ref_1_fire = bind(Label);
  ref_10_fire = bind(Label);
  haveCount = bind(Label);
  progressCount = bind(Label);
  totalCoin = bind(Label);
  awardList = bind(List);
  /** Its children are the map's pieces, each a button that is enabled once it is found. */
  puzzie = bind(Node);

  override subIndex = ChangeSubViewEnum.BAOKU;

  /**
   * Begins as an empty message, so there is an object to read before the first reply.
   */
  private _data = buildProto.HouYiTreasuryInfoResp.create({});

  set Token(count: number) {
    this.token.string = String(count);
  }

  set AllFire(count: number) {
    this.all_fire.string = getNumStrKeepPointTwo(count);
  }

  set Ref1Fire(cost: number) {
    this.ref_1_fire.string = String(cost);
  }

  set Ref10Fire(cost: number) {
    this.ref_10_fire.string = String(cost);
  }

  set HaveCount(count: number) {
    this.haveCount.string = String(count);
  }

  set TotalCoin(pot: number) {
    this.totalCoin.string = amountText(pot);
  }

  set ProgressCount(found: number) {
    // The total is written out here, while Puzzie goes by the number of child nodes. A map with
    // another number of pieces needs both changed.
    this.progressCount.string = `${found}/9`;
  }

  set Puzzie(found: number) {
    const pieces = this.puzzie.children;
    // Pieces are enabled from the front: with 3 found, those at index 0, 1 and 2 are on and the
    // rest are off.
    pieces.forEach((piece, index) => (piece.component(Button).interactable = index < found));
    showOnly(this.node.get('puzzle/stats'), found >= pieces.length ? 'getBigAward' : 'progress');
  }

  setData(data: HouYiTreasuryInfoResp): void {
    // Has to come first, as listCall and initShowAward read the offers and awards from here.
    this._data = data;
    this.Token = data.emperorTokenCount;
    this.AllFire = data.fineFireCount;
    this.Ref1Fire = data.oneCost;
    this.Ref10Fire = data.tenCost;
    this.HaveCount = data.treMapCount;
    // Both setters receive the reply's own number; a chained assignment passes on the value at its
    // right end and does not read Puzzie back.
    this.ProgressCount = this.Puzzie = data.treMapSchedule;
    this.TotalCoin = data.treAward;
    this.awardList.numItems = data.awardsInfo.length;
    this.initShowAward();
  }

  listCall(row: Node, index: number): void {
    const { item, special } = this._data.awardsInfo[index];
    // The item may be absent. The "award" cell is then left untouched, while the rare mark is
    // still set.
    if (item) showAward(row, item);
    row.get('rare').active = special;
  }

  clickExchangeCb(_event: ClickEvent, offer: string): void {
    const index = Number(offer);
    // Having exactly the price is enough: with a price of 100, a stock of 100 goes through and 99
    // opens the tip.
    if (this._data.fineFireCount < this._data.currentAward[index].price) return open(ChangeTips, '太阳精火数量不足');
    this.requestExchange(index);
  }

  requestExchange(index: number): void {
    // The reply holds at most one award, but awardsOf must give a list, so it is wrapped, or an
    // empty list stands for a reply without an item.
    this.play(
      request(
        CmdCode.HOU_YI_FIGHTING_EXCHANGE_TREASURE,
        buildProto.HouYiExchangeTreasureResp,
        buildProto.HouYiExchangeTreasureReq,
        { index },
        { awardsOf: ({ award }) => (award?.item ? [award.item] : []) },
      ),
    );
  }

  clickRefBtnCb(_event: ClickEvent, kind: string): void {
    const { emperorTokenCount, oneCost, tenCost } = this._data;
    const type = Number(kind);
    // Kind 1 is checked against oneCost and every other number against tenCost. The same number is
    // then sent as the type of the refresh.
    if (emperorTokenCount < (type === 1 ? oneCost : tenCost)) return open(ChangeTips, '真君腰牌数量不足');
    this.requestRefresh(type);
  }

  requestRefresh(type: number): void {
    // No awardsOf here: a refresh hands out nothing, and the new offers come with the page that
    // play asks for afterwards.
    this.play(
      request(
        CmdCode.HOU_YI_FIGHTING_REFRESH_TREASURE,
        buildProto.HouYiRefreshTreasureResp,
        buildProto.HouYiRefreshTreasureReq,
        { type },
      ),
    );
  }

  clickCarveUpCb(): void {
    // The order has no body, hence the null and undefined in place of a request type and its
    // fields.
    this.play(
      request(CmdCode.HOU_YI_FIGHTING_TREASURE_MAP_SHARE, buildProto.HouYiTreasureMapShareResp, null, undefined, {
        // The share arrives as a bare number, and score() makes an award of it.
        awardsOf: ({ share }) => [score(share)],
      }),
    );
  }

  private play<Reply>(order: Request<Reply>): void {
    // The channel flag is spread last, so it holds for every order whatever the order itself says.
    void playTurn(this, { ...order, ...ON_GAME_CHANNEL }, { refresh: () => this.askAgain() });
  }

  private askAgain(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO);
  }

  private initShowAward(): void {
    const cards = this.node.get('awards').children;
    // Offers beyond the number of cards are cut off, because there would be no node at their
    // index.
    this._data.currentAward.slice(0, cards.length).forEach(({ item, state, price, special }, index) => {
      const card = cards[index];
      if (item) showAward(card, item);
      card.get('btn').active = state === OfferState.OPEN;
      // Set anew at each fill with the offer's place in currentAward, which is also the index sent
      // to the server.
      card.get('btn', Button).onClick = Handler.of<TianGongContent>(this, 'clickExchangeCb', String(index));
      card.get('btn/layout/count', Label).string = `x ${price}`;
      card.get('already_ex_btn').active = state === OfferState.EXCHANGED;
      card.get('isXiYou').active = special;
    });
  }
}

/** Fills the holder's "award": a prop has its name before its count. */
function showAward(holder: Node, { id, count }: Award): void {
  const cell = holder.get('award', AwardIconComponent);
  if (id === ConstantVals.PROPDATA_LUCKYSCORE) cell.setIcon(id, count);
  else cell.setIconCustomCountPrefix(id, count, { prefix: `${BackpackManager.getPropNameForId(id)}x` });
}

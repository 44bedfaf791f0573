/*
 * Lets the player choose a wine and drink it once or ten times, with the prices and the amount
 * held on show. The numbers come from the main page, which is asked for on load, kept in `_data`
 * and drawn by initMainView. A drink runs through showCheerEff and requestDrink into playTurn,
 * which gets the toast as its prelude and askPage as its refresh. Nothing is subtracted here: the
 * amount held changes when a new page is drawn.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { type Cost, playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PureUtils } from '@game/client/util/PureUtils';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DrawCount } from '@game/common/data/seasonPlays';
import { buildProto, CmdCode, type XzdyMainPage } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, scenes, Skeleton } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { SeasonTwoData } from './seasonTwoData';

const GIFT_TAB = 3;

/**
 * The codes that clickBtnCb gets as its second argument, so they have to match what the buttons
 * pass.
 */
export const DrinkButton = { gifts: '1', rule: '2', close: '3', once: '4', ten: '5', rank: '6', wine: '9' } as const;

/**
 * A cost of 5 reads "x5", while zero or less leaves the label blank.
 */
const costText = (cost: number) => (cost > 0 ? `x${cost}` : '');

/** Wines to drink with the tiger slayer, once or ten times. */
export class season2DrinkMainView extends WebsocketComponent {
  /** Each has an "eff" that marks the chosen one. */
  wines = bind(Node);
  actTime = bind(Label);
  /** The wine that is held. */
  score = bind(Label);
  oneCost = bind(Label);
  tenCost = bind(Label);
  /** The toast, with its "spine". */
  eff = bind(Node);

  /**
   * Counts from 0 and outlives a new page, so the choice isn't lost after a drink.
   */
  private _currentIndex = 0;
  private _data?: XzdyMainPage;

  set OneCost(cost: number) {
    this.oneCost.string = costText(cost);
  }

  set TenCost(cost: number) {
    this.tenCost.string = costText(cost);
  }

  set Score(count: number) {
    this.score.string = getNumStrKeepPointTwo(count);
  }

  set ActTime(seconds: number) {
    this.actTime.string = `剩余时间:${PureUtils.transferTimeInSecToDayHourMinSecend(seconds, false).display}`;
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_XZDY_MAIN_PAGE, buildProto.XzdyMainPage, this.initMainView);
    this.askPage();
  }

  initMainView(page: XzdyMainPage): void {
    this._data = page;
    countDown(this, { from: page.leftSecond, show: left => (this.ActTime = left) });
    this.Score = page.itemCount;
    // Draws the choice again, because the prices under it may differ in the new page.
    this.showWineByIndex(this._currentIndex);
    events.emit(ConstantVals.SEASON_ACT_SCOREUPDATE, page.score);
  }

  /**
   * A code without an entry does nothing. Actions that need the page cope with its absence: the
   * rule falls back to an empty text and the wine's panel stays shut.
   */
  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const { viewConfig } = SeasonTwoData;
    const actions: Record<string, () => unknown> = {
      [DrinkButton.gifts]: () => open(ViewConstantVals.SEASON_1_ENTRANCE, GIFT_TAB),
      [DrinkButton.rule]: () => open(viewConfig.Season2DrinkRule, this._data?.rule ?? ''),
      [DrinkButton.close]: () => closeViews(ViewConstantVals.SEASON_2_DRINK),
      // The server's types count from 1 and the index from 0, so the first wine is sent as type 1.
      // Prices are still looked up by index.
      [DrinkButton.once]: () => this.showCheerEff(this._currentIndex + 1, 0),
      [DrinkButton.ten]: () => this.showCheerEff(this._currentIndex + 1, DrawCount.TEN),
      [DrinkButton.rank]: () => open(viewConfig.Season2DrinkRank),
      [DrinkButton.wine]: () =>
        this._data && scenes.current && GameUtil.addPropInfoPanel(this, scenes.current, this._data.itemId),
    };
    actions[button]?.();
  }

  clickWineCb(_event: ClickEvent, position: string): void {
    this.showWineByIndex(Number(position));
  }

  showWineByIndex(position: number): void {
    const wines = this.wines.children;
    // A position outside the list changes nothing, so the wine chosen before stays marked.
    if (position < 0 || position >= wines.length) return;
    this._currentIndex = position;
    wines.forEach((wine, index) => (wine.get('eff').active = index === position));
    // Before the first page there is no cost, and the zeros below leave both price labels blank.
    const cost = this._data?.costInfo.at(position);
    this.OneCost = cost?.txOne ?? 0;
    this.TenCost = cost?.txTen ?? 0;
  }

  /** Raises the cups, and drinks when they have been emptied. */
  showCheerEff(type: number, oneOrTen: number): void {
    const cost = this._data?.costInfo.at(this._currentIndex);
    // Without a page or a price for this wine no order goes out.
    if (!cost || !this._data) return;
    const { itemId: id, itemCount: held } = this._data;
    const count = oneOrTen === DrawCount.TEN ? cost.txTen : cost.txOne;
    // Hands over what is held and what is needed, with the message for a shortage, so that
    // playTurn can weigh the two.
    this.requestDrink(type, oneOrTen, { id, held, count, onShort: () => tell('道具不足') });
  }

  requestDrink(type: number, oneOrTen: number, cost: Cost): void {
    const drink = roomRequest(CmdCode.SEASON_XZDY_LOTTERY, buildProto.XzdyLotteryResp, buildProto.XzdyLotteryReq, {
      type,
      oneOrTen,
    });
    void playTurn(this, drink, { cost, prelude: () => this.toast(), refresh: () => this.askPage() });
  }

  private async toast(): Promise<void> {
    this.eff.active = true;
    // The prelude's promise lasts as long as the animation, and the node is hidden again once it
    // has played.
    await this.eff.get('spine', Skeleton).perform('animation');
    this.eff.active = false;
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.SEASON_XZDY_MAIN_PAGE);
  }
}

/*
 * Sells props on two tabbed pages, one list for each. Selecting a tab stores its type, asks the
 * server for that type's entries and shows its page; the answer is then put into the list of the
 * stored type. The same type decides which array a click is looked up in and which list is asked
 * for again after a purchase, so it has to be set before anything else happens. The wing shown
 * beside the money page depends on the running season.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { WingUtil } from '@game/client/handle/Game/wing/WingUtil';
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { LimitType, SaleState } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode, type SeasonExchangeEntry, type SeasonExchangeInfoResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node, Sprite } from '@game/engine';
import { SeasonActConfig, SeasonOneActEnum, SeasonOneEvent } from './SeasonOneData';

const NO_WING = -1;
/**
 * These numbers are both the `type` of the request and the tab's index plus one.
 */
const Page = { MONEY: 1, SPAR: 2 };

/** What takes the place of the button, by state. */
const FACES: Partial<Record<number, string>> = { [SaleState.FINISHED]: 'finish', [SaleState.LOCKED]: 'limit_lv' };
/** How often an entry is sold, by `limitType`. */
const LIMITS: Partial<Record<number, string>> = {
  [LimitType.DAY]: 'everyDayBuy',
  [LimitType.WEEK]: 'everyWeekBuy',
};

/** The season's currencies for props, on two pages. */
export class SeasonExchange extends ActivitySubContentBaseComponent {
  override subIndex = SeasonOneActEnum.SEASON_EXCHANGE;
  tagList = bind(TagList);
  /** Holds the two pages. */
  viewNode = bind(Node);
  moneyView = bind(List);
  sparView = bind(List);
  wing = bind(Node);
  wingTitle = bind(Node);

  private _wingID = NO_WING;
  private _defaultType = 0;
  /**
   * `listCall` and `clickItemBtnCb` find entries here by the row's index, so the order must stay
   * that of the list.
   */
  private itemDataArray: readonly SeasonExchangeEntry[] = [];
  private itemDataSpar: readonly SeasonExchangeEntry[] = [];

  /** The page asks for its data itself. */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_EXCHANGE_INFO, buildProto.SeasonExchangeInfoResp, this.initExchangeView);
    // Season 6 gives wing 29. Without a season the lookup uses 0, which has no entry, so `_wingID`
    // stays `NO_WING` and no title is loaded.
    const season = SeasonActConfig.SEASON_EXCHANGE_CONFIG[GameUtil.globalDataInfo.seasonResp?.seasonId ?? 0];
    this._wingID = season?.wingID ?? NO_WING;
    if (season?.title) void this.loadSpriteFrame(season.title, this.wingTitle.component(Sprite));
  }

  override onEnable(): void {
    this.tagList.setTagSelectEvent((_tag, index) => {
      // Set before the request, because the answer is sorted by it. Tab 0 gives type 1,
      // `Page.MONEY`.
      this._defaultType = index + 1;
      this.requestSeasonExchangeData(this._defaultType);
      // Pages are matched to tabs by position, so the children of `viewNode` must stand in the
      // order of the tabs.
      this.viewNode.children.forEach((page, place) => (page.active = place === index));
    });
  }

  clickCloseCb(): void {
    closeViews(Season5Config.SubViewConfig.EXCHANGE);
  }

  initExchangeView({ itemList }: SeasonExchangeInfoResp): void {
    // The tab selected when the answer arrives decides which page takes the entries.
    if (this._defaultType === Page.MONEY) {
      // The entries are stored before `numItems` is set, since `listCall` reads them when the list
      // fills its rows.
      this.itemDataArray = itemList;
      this.moneyView.numItems = itemList.length;
      this.showWing();
    } else {
      this.itemDataSpar = itemList;
      this.sparView.numItems = itemList.length;
    }
  }

  showWing(): void {
    if (this._wingID !== NO_WING) void WingUtil.getNewShowWingNodeInMall(this, this._wingID, this.wing, this, true);
  }

  requestSeasonExchangeData(type: number): void {
    this.sendLoginMsg(CmdCode.SEASON_EXCHANGE_INFO, buildProto.SeasonExchangeInfoReq, { type });
  }

  requestExchangeByID(id: number): void {
    void playTurn(
      this,
      request(CmdCode.SEASON_EXCHANGE_ITEM, buildProto.SeasonExchangeItemResp, buildProto.SeasonExchangeItemReq, {
        id,
      }),
      {
        refresh: () => {
          // Asks for the list again, so the new count and state come from the server and are not
          // worked out here.
          this.requestSeasonExchangeData(this._defaultType);
          this.sendLoginMsg(CmdCode.SEASON_PAGE);
          events.emit(SeasonOneEvent.UPDATE_ASSETS, true);
          // The drinks of a season's room are paid with what is sold here.
          this.sendGameMsg(CmdCode.SEASON_XZDY_MAIN_PAGE);
        },
      },
    );
  }

  listCall(row: Node, index: number): void {
    this.showEntry(row, this.itemDataArray[index]);
  }

  listCallBySpar(row: Node, index: number): void {
    this.showEntry(row, this.itemDataSpar[index]);
  }

  clickItemBtnCb({ target }: ClickEvent): void {
    const [list, entries] =
      this._defaultType === Page.MONEY ? [this.moneyView, this.itemDataArray] : [this.sparView, this.itemDataSpar];
    // An index without an entry gives undefined, which fails the check below. Finished and locked
    // entries fail it too, so a request goes out just for what is on sale.
    const entry = entries[list.indexOf(target)];
    if (entry?.state === SaleState.ON_SALE) this.requestExchangeByID(entry.id);
  }

  private showEntry(row: Node, entry: SeasonExchangeEntry): void {
    const { sName, sDesc } = BackpackManager.getItemInfoForID(entry.itemId);
    row.get('award', AwardIconComponent).setIconCustomCount(entry.itemId, '');
    row.get('name', Label).string = sName;
    row.get('descView/view/content/desc', Label).string = sDesc;
    this.showState(row.get('state'), entry);
    this.showLimit(row.get('every'), entry);
  }

  private showState(state: Node, { state: value, cost, zhanling }: SeasonExchangeEntry): void {
    // A state without an entry in `FACES` shows the buy button. Price and level are written
    // whichever face shows, so a row used again keeps no text of an earlier entry.
    showOnly(state, FACES[value] ?? 'buy');
    void BackpackManager.setSpriteFrameForItemId(this, cost?.id ?? 0, state.get('buy/price/icon', Sprite));
    state.get('buy/price/number', Label).string = countTextOf(cost);
    // The level that a locked entry names.
    state.get('limit_lv/layout/lv', Label).string = String(zhanling);
  }

  private showLimit(every: Node, { state, limitType, bought, limit }: SeasonExchangeEntry): void {
    // A locked entry shows its level and not how many were bought.
    every.active = state !== SaleState.LOCKED;
    // Types other than day and week fall to the season's label. The name is also part of the path:
    // a weekly entry with 2 of 5 bought writes `2/5` into `everyWeekBuy/times`.
    const shown = LIMITS[limitType] ?? 'everySeasonBuy';
    showOnly(every, shown);
    every.get(`${shown}/times`, Label).string = `${bought}/${limit}`;
  }
}

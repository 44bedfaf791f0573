/*
 * Runs the season's shop: it loads the entries, draws a row for each and buys the one that is
 * clicked. The entries come first; the price of the first one then tells which prop to count. A
 * click does nothing until both answers are there. After a purchase the refresh asks for the
 * entries again, and with them for a new count.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { SaleState } from '@game/common/data/seasonCentre';
import {
  buildProto,
  CmdCode,
  type QueryItemCountRes,
  type SeasonExchangeEntry,
  type SeasonExchangeInfoResp,
} from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node } from '@game/engine';
import { Season1007Config } from './Season1007Config';
import { checkRule } from './seasonRules';

/**
 * A state without a face here is drawn with the `buy` face by `listCall`.
 */
const FACES: Partial<Record<number, string>> = { [SaleState.FINISHED]: 'finish', [SaleState.LOCKED]: 'limit_lv' };

/** The season's coins for props, a few a day. */
export class Season1007Exchange extends WebsocketComponent {
  exList = bind(List);
  /** What the player holds of the shop's currency. */
  costNode = bind(AwardIconComponent);

  private readonly _defaultType = 1;
  private _data?: SeasonExchangeInfoResp;
  /**
   * Undefined until the first count arrives, which keeps `clickExCb` from buying without knowing
   * what the player holds.
   */
  private _costInfo?: QueryItemCountRes;

  override onLoad(): void {
    // Both handlers are in place before the first request goes out, so its answer finds them.
    this.listen(CmdCode.SEASON_EXCHANGE_INFO, buildProto.SeasonExchangeInfoResp, this.initExchangeView);
    this.listen(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountRes, this.initCost);
    this.requestSeasonExchangeData();
  }

  requestSeasonExchangeData(type = this._defaultType): void {
    this.sendLoginMsg(CmdCode.SEASON_EXCHANGE_INFO, buildProto.SeasonExchangeInfoReq, { type });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickAddCb(): void {
    open(Season1007Config.SubViewConfig.GIFT);
  }

  clickRule(): void {
    checkRule(this, 'ZSBK');
  }

  clickExCb({ target }: ClickEvent): void {
    // Rows and entries share their index, because the list is given as many rows as there are
    // entries. An index outside the entries finds nothing, and the click is ignored.
    const entry = this._data?.itemList[this.exList.indexOf(target)];
    if (entry?.state === SaleState.ON_SALE && this._costInfo) this.requestExchangeByID(entry, this._costInfo.count);
  }

  listCall(row: Node, index: number): void {
    const entry = this._data?.itemList[index];
    if (!entry) return;
    const { itemId, cost, state, bought, limit, zhanling } = entry;
    row.get('award', AwardIconComponent).setIconCustomCount(itemId, '');
    row.get('name', Label).string = BackpackManager.getPropNameForId(itemId);
    showOnly(row.get('state'), FACES[state] ?? 'buy');
    if (cost) row.get('state/buy/cost', AwardIconComponent).setIcon(cost.id, cost.count);
    // A `zhanling` of 12 times an `LV_DISTENCE` of 1 reads as 12 metres. The text is written in
    // every state, though it belongs to the `limit_lv` face alone.
    row.get('state/limit_lv/desc', Label).string = `寻师之路${zhanling * Season1007Config.LV_DISTENCE}米解锁`;
    row.get('limit').active = state !== SaleState.LOCKED;
    row.get('limit', Label).string = `每日限 ${bought}/${limit}`;
  }

  /** The first entry's price tells the currency of the whole shop. */
  private get currency(): number {
    // 0 stands for no currency: no data yet, an empty shop, or a first entry without a price. No
    // count is asked for then.
    return this._data?.itemList[0]?.cost?.id ?? 0;
  }

  private initExchangeView(data: SeasonExchangeInfoResp): void {
    // Stored before the list is filled, since `listCall` and `currency` both read it.
    this._data = data;
    this.exList.numItems = data.itemList.length;
    const itemId = this.currency;
    if (itemId) this.sendLoginMsg(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountReq, { itemId });
  }

  /** Other views ask for props of their own. */
  private initCost(info: QueryItemCountRes): void {
    // Without this check, the count of some other prop would be shown as the player's coins and be
    // held against the prices.
    if (info.itemId !== this.currency) return;
    this._costInfo = info;
    this.costNode.setIcon(info.itemId, info.count);
  }

  /**
   * `held` is the count from the last answer, and goes along with the price so that a shortage can
   * be told by `onShort`. An entry without a price is passed on with no `cost` at all.
   */
  private requestExchangeByID({ id, cost }: SeasonExchangeEntry, held: number): void {
    void playTurn(
      this,
      request(CmdCode.SEASON_EXCHANGE_ITEM, buildProto.SeasonExchangeItemResp, buildProto.SeasonExchangeItemReq, {
        id,
      }),
      {
        ...(cost && { cost: { ...cost, held, onShort: () => tell('道具数量不足') } }),
        refresh: () => this.requestSeasonExchangeData(),
      },
    );
  }
}

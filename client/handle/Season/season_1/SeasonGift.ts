/*
 * Shows the packs of two shops that are filled by separate commands, each with its own listener.
 * Ticket packs are looked up by id for their name, price and awards, while entries of the other
 * shop bring these along and are reshaped by `packOf`, so that one `listCall` can fill the rows of
 * both lists. Ticket purchases are handed to `GameUtil.buyTicketPackage`. The VIP claim and the
 * purchases in the other shop run as turns through `play`, which asks for the open page again when
 * it refreshes.
 */
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { amountText } from '@game/client/util/amountText';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { LimitType, SaleState } from '@game/common/data/seasonCentre';
import {
  type Award,
  buildProto,
  CmdCode,
  type RmbItem,
  type RmbItemsResp,
  type TbItem,
  type TbItemsResp,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, List, Node, RichText, Sprite } from '@game/engine';
import { SeasonOneActEnum, SeasonOneEvent } from './SeasonOneData';

const Page = { TICKETS: 1, TB: 2 };

/** How often a pack is sold, by `limitType`. */
const LIMITS: Partial<Record<number, string>> = {
  [LimitType.DAY]: '每日限购',
  [LimitType.WEEK]: '每周限购',
  [LimitType.SEASON]: '赛季限购',
};
/** The faces of the VIP pack's button. */
const VIP_FACES: Partial<Record<number, string>> = { [SaleState.CLAIMABLE]: 'get', [SaleState.ON_SALE]: 'buy' };

/** What both pages show of a pack. */
interface Pack {
  name: string;
  awards: readonly Award[];
  price: number;
  /** The prop that it is paid with, where that isn't tickets. */
  currency?: number;
}

/** The season's packs: for tickets, with the VIP pack apart, and for the season's own currency. */
export class SeasonGift extends ActivitySubContentBaseComponent {
  override subIndex = SeasonOneActEnum.SEASON_GIFT;
  tagList = bind(TagList);
  /** Holds the two pages. */
  viewNode = bind(Node);
  vipGiftNode = bind(Node);
  rmbViewList = bind(List);
  sparViewList = bind(List);
  seasonTimeDesc = bind(Label);

  private _defaultType = 0;
  /**
   * Holds no VIP pack, so that an index here is the index of a row.
   */
  private _rmbDataArray: readonly RmbItem[] = [];
  private _sparDataArray: readonly TbItem[] = [];
  /** The VIP pack's `cid`. */
  private _vipGiftID = '';

  set SeasonTimeDesc(seasonId: number) {
    // Ids above 1000 get the pre-season text: 1006 does, while 6 reads `S6`. Without a season the
    // id is 0.
    this.seasonTimeDesc.string = seasonId > 1000 ? '(有效期:季前赛)' : `(有效期:S${seasonId}赛季)`;
  }

  /** The page asks for its data itself. */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_LIBAO_RMB_LIST, buildProto.RmbItemsResp, this.initTicketGiftView);
    this.listen(CmdCode.SEASON_LIBAO_TB_LIST, buildProto.TbItemsResp, this.initSparGiftView);
    this.SeasonTimeDesc = GameUtil.globalDataInfo.seasonResp?.seasonId ?? 0;
  }

  override onEnable(): void {
    this.tagList.setTagSelectEvent((_tag, index) => {
      // Stored first, since `clickGiftCb` and `refresh` go by it. Tab 0 gives type 1,
      // `Page.TICKETS`.
      this._defaultType = index + 1;
      this.requestGiftByType(this._defaultType);
      this.viewNode.children.forEach((page, place) => (page.active = place === index));
    });
  }

  clickCloseCb(): void {
    closeViews(Season5Config.SubViewConfig.GIFT);
  }

  requestGiftByType(type: number): void {
    // As each command has its own answer, a late one still reaches its own list after a change of
    // tab.
    this.sendLoginMsg(type === Page.TICKETS ? CmdCode.SEASON_LIBAO_RMB_LIST : CmdCode.SEASON_LIBAO_TB_LIST);
  }

  initSparGiftView({ lbList }: TbItemsResp): void {
    this._sparDataArray = lbList;
    this.sparViewList.numItems = lbList.length;
  }

  initTicketGiftView({ lbList }: RmbItemsResp): void {
    const vip = lbList.find(pack => pack.vip);
    // Compares by identity, so just the one pack found above is taken out. With no VIP pack, `vip`
    // is undefined and the whole list stays.
    this._rmbDataArray = lbList.filter(pack => pack !== vip);
    if (vip) this.initVipGift(vip);
    this.rmbViewList.numItems = this._rmbDataArray.length;
  }

  initVipGift({ id, oldPrice, desc, state }: RmbItem): void {
    const pack = GameUtil.getGiftPackPropInfo(id);
    // Price, awards and `cid` come from this lookup. If it finds nothing, the panel and
    // `_vipGiftID` stay as they were.
    if (!pack) return;
    const panel = this.vipGiftNode;
    // Counts the first lucky-score award, or 0 when the pack has none.
    const beans = pack.awards.find(award => award.id === ConstantVals.PROPDATA_LUCKYSCORE)?.count ?? 0;
    this._vipGiftID = pack.cid;
    panel.get('price/layout/cost', Label).string = String(oldPrice);
    panel.get('desc_richtext', RichText).string = GameUtil.onGetRichText(desc);
    panel.get('title/label', Label).string = amountText(beans);
    panel.get('state/buy/layout/price', Label).string = String(pack.price);
    showOnly(panel.get('state'), VIP_FACES[state] ?? 'finish');
    // The state travels as a string and is turned back into a number in `clickVipGiftCb`, so a
    // click acts on the state that the panel shows. It is set again with each list.
    GameUtil.setButtonClickEvent<SeasonGift>(panel.get('state', Button), this, 'clickVipGiftCb', String(state));
  }

  listCall(row: Node, index: number): void {
    // Either list is also filled behind the other.
    const isTickets = row.isInside(this.rmbViewList.node);
    const entry = isTickets ? this._rmbDataArray.at(index) : this._sparDataArray.at(index);
    // A row past the end of its array is left as it is.
    if (!entry) return;
    // The lookup of a ticket pack can come back empty, and then the row is not changed.
    const pack = isTickets ? GameUtil.getGiftPackPropInfo(entry.id) : packOf(this._sparDataArray[index]);
    if (!pack) return;
    row.get('name', Label).string = pack.name;
    // The first two ticket rows and the first three of the other list have the line, so row 2 has
    // it in the second list but not in the first.
    row.get('line').active = index < (isTickets ? 2 : 3);
    const limit = row.get('limit', Label);
    // A type without a text in `LIMITS` hides the label. A daily pack with 1 of 3 bought reads
    // `每日限购 1/3`.
    limit.node.active = entry.limitType in LIMITS;
    limit.string = `${LIMITS[entry.limitType]} ${entry.bought}/${entry.limit}`;
    // The cells sit in groups and are flattened into one run, in the order of the groups, to be
    // filled from a single list of awards.
    const cells = row.get('awards').children.flatMap(group => group.children);
    GameUtil.setAwardIconComponent(cells, pack.awards);
    this.showState(row.get('state'), entry.state, pack);
  }

  clickGiftCb({ target }: ClickEvent): void {
    if (this._defaultType === Page.TICKETS) {
      const entry = this._rmbDataArray[this.rmbViewList.indexOf(target)];
      // Checked here, before the purchase is handed on, so a sold-out pack does not get as far as
      // buying.
      if (entry?.state === SaleState.ON_SALE) this.buyGift(GameUtil.getGiftPackPropInfo(entry.id)?.cid ?? '');
    } else {
      // The server says no to what is sold out.
      const entry = this._sparDataArray[this.sparViewList.indexOf(target)];
      if (entry) this.requestBuySparGift(entry.id);
    }
  }

  clickVipGiftCb(_event: ClickEvent, state: string): void {
    // A claim needs just the command, while a purchase needs the `cid` that `initVipGift` stored.
    // In any other state the click does nothing.
    if (Number(state) === SaleState.CLAIMABLE)
      this.play(request(CmdCode.SEASON_LIBAO_VIP_AWARD, buildProto.VipAwardResp));
    if (Number(state) === SaleState.ON_SALE) this.buyGift(this._vipGiftID);
  }

  buyGift(cid: string): void {
    GameUtil.buyTicketPackage(cid, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  requestBuySparGift(id: number): void {
    this.play(request(CmdCode.SEASON_LIBAO_TB_BUY, buildProto.BuyTbItemResp, buildProto.BuyTbItemReq, { id }));
  }

  private play(turn: Request): void {
    // The arrow function reads `_defaultType` when the refresh runs, so the page asked for is the
    // one open by then.
    void playTurn(this, turn, { refresh: () => this.refresh() });
  }

  private refresh(): void {
    this.requestGiftByType(this._defaultType);
    // The centre's red points may have changed.
    this.sendLoginMsg(CmdCode.SEASON_PAGE);
    events.emit(SeasonOneEvent.UPDATE_ASSETS, true);
  }

  private showState(state: Node, value: number, { price, currency }: Pack): void {
    state.get('buy/price/number', Label).string = String(price);
    // A pack without a currency keeps the icon that its row already has.
    if (currency) void BackpackManager.setSpriteFrameForItemId(this, currency, state.get('buy/price/icon', Sprite));
    // Unlike the VIP panel, these rows have no face for a claim: every state but `ON_SALE` shows
    // as finished.
    showOnly(state, value === SaleState.ON_SALE ? 'buy' : 'finish');
  }
}

/**
 * Takes the first cost and leaves out any further ones. Without a cost the price is 0 and the
 * currency undefined, so `showState` does not touch the icon.
 */
const packOf = ({ desc, awards, cost: [cost] }: TbItem): Pack => ({
  name: desc,
  awards,
  price: cost?.count ?? 0,
  currency: cost?.id,
});

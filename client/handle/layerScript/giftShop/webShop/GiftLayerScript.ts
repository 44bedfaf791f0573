/*
 * Runs three tabs over one order panel, which comes from WebShopView. start decides which tabs are
 * offered, then fetches the catalogue while an optional lookup finds the one item to order;
 * _openUI remembers what to show once both have come. A change of tab goes through showTab, which
 * drops that plan and resets the order. The top icons and counts serve two tabs, so late replies
 * and updates check showsVouchers before they write the counts.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GoodsType, type ShopItem } from '@game/common/data/giftShop';
import { buildProto, CmdCode, type FragmentMallPageResp } from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  events,
  Label,
  Layout,
  log,
  Node,
  PageView,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { GiftRecordItemScript } from '../records/GiftRecordItemScript';
import { fetchHistory } from '../records/history';
import { build, getFromShop, shopUrl, SUCCESS } from '../shopApi';
import type { GiftLayerData } from '../views';
import { FragmentItemScript } from './FragmentItemScript';
import { fillPages } from './GiftLayerMainPageScript';
import { pick, type PickedItem } from './GiftLayerMainPropScript';
import type { FormRules } from './OrderForm';
import { emptyOrder, setCrystals, WebShopView } from './WebShopView';

interface Catalogue {
  /** The items of each category. */
  totalData?: ShopItem[][];
  /** What no category shows, but the backpack may open. */
  special?: ShopItem[];
  /**
   * Compared as text, since it may come as 1 or '1'. Until the catalogue is here it is undefined,
   * which counts as no code needed.
   */
  showVerifyBtn?: string | number;
}

const GIFTS_PER_PAGE = 8;
const FRAGMENT_GOODS_PER_PAGE = 4;
const PHONE_ONLY_TYPES = [1, 4, 10];
const VOUCHER_GUIDE = 10302;
/** The places in `topIconSpFrameArr`. */
const TopIcon = { score: 0, crystals: 1, fragments: 2, tokens: 3 };

/** The backpack's shop: gifts for crystal vouchers, props for fragments, and the records of both. */
export class GiftLayerScript extends WebShopView {
  topIconSp1 = bind(Sprite);
  topIconSp2 = bind(Sprite);
  topLab1 = bind(Label);
  topLab2 = bind(Label);
  topIconSpFrameArr = bindAll(SpriteFrame);
  giftBtn = bind(Button);
  fragmentBtn = bind(Button);
  recordBtn = bind(Button);
  emptyNode = bind(Node);

  giftNode = bind(Node);
  categoryBtns = bindAll(Button);
  exchangeTypeNode4 = bind(Node);
  exchangeNodeDontShowPhoneL1 = bind(Label);
  exchangeNodeDontShowPhoneL2 = bind(Label);
  /** What is hidden, and what is shown, where the number is typed twice in the place of a code. */
  p_bindPhoneHideNodeAry = bindAll(Node);
  p_bindPhoneShowNodeAry = bindAll(Node);

  fragmentNode = bind(Node);
  fragmentPageView = bind(PageView);
  fragmentLayPre = bind(Prefab);
  fragmentItemPre = bind(Prefab);

  recordNode = bind(Node);
  recordLay = bind(Layout);
  recordItemPre = bind(Prefab);
  noRecordNode = bind(Node);

  private _jsonData: Catalogue = {};
  /** What to open when the catalogue has come. A tab that the player picks meanwhile goes first. */
  private _openUI: '' | 'lq' | 'lqDetail' = '';
  private _currIndex = 0;
  /**
   * Filled by the first page reply that lists goods and reused by later ones, so a cell's place
   * here must stay the place of its entry in propList.
   */
  private fragmentCells: FragmentItemScript[] = [];

  protected get rules(): FormRules {
    return { isPhone: GameUtil.checkPhoneNumber, repeatsPhone: this.isHideBindPhone() };
  }

  /**
   * Besides steering where a code goes, this makes showForm give a prompt even when no phone is
   * bound. Otherwise a player who needs no code would be offered the button for binding a phone.
   */
  protected override get sendsToTypedPhone(): boolean {
    return super.sendsToTypedPhone || this.isHideBindPhone();
  }

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.FRAGMENTEXCHANGEEVENT, this.exchangeFragments, this);
    events.on(ConstantVals.GIFTLAYERCLICKSJLQEVENT, this.onClickGift, this);
    // The guard keeps an update of the user info from writing voucher counts under the fragment
    // icons.
    events.on(ConstantVals.UPDATEUSERINFO, () => this.showsVouchers && this.showVouchers(), this);
    this.listen(CmdCode.FRAGMENT_MALL_PAGE, buildProto.FragmentMallPageResp, this.showFragmentPage);

    const { globalDataInfo, userInfo } = GameUtil;
    if (userInfo.mobilePhone || !globalDataInfo.bFirstInGameForMb) return;
    globalDataInfo.bFirstInGameForMb = false;
    this.sendLoginMsg(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  }

  override async start(): Promise<void> {
    const { data } = PopDataLayer.of(this, ViewConstantVals.GIFTLAYER2);
    this.offerTabs();
    // Not awaited yet: it runs up to its first await at once, so _openUI is set before the guide
    // may overrule it, and the lookup goes on beside the catalogue. offerTabs must come first,
    // because prepareFor reads which buttons are active.
    const lookUp = this.prepareFor(data);
    if (data?.from !== 'guide' && GameUtil.onCheckModuleGuideByID(VOUCHER_GUIDE)) {
      this._openUI = 'lq';
      LoginManger.onDealModuleGuide(VOUCHER_GUIDE);
    }
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.GIFTLAYER2.name, this);

    const [hasCatalogue, shopId] = await Promise.all([this.fetchCatalogue(), lookUp]);
    if (!hasCatalogue || !this.isValid) return;
    // showTab may have emptied _openUI during the wait. Then a gift tab that was opened over an
    // empty catalogue is filled now, at the category last chosen.
    if (this._openUI === 'lq') this.onClickGift();
    else if (this._openUI === 'lqDetail' && shopId) this.onShowDetailProp(shopId);
    else if (this.giftNode.active) this.onShowMainNodePageByIndex(this._currIndex);
  }

  /** True unless the catalogue has said that orders need a code. */
  isHideBindPhone(): boolean {
    return `${this._jsonData.showVerifyBtn}` !== '1';
  }

  onClickGift(): void {
    if (!this.giftBtn.node.active) return this.onClickFragmentBtnEvent();
    this.showTab(this.giftNode);
    this.showTopIcons(TopIcon.score, TopIcon.crystals);
    this.showVouchers();
    this.onShowMainNodePageByIndex(0);
  }

  onClickFragmentBtnEvent(): void {
    this.showTab(this.fragmentNode);
    // The icons change before the request, so that showFragmentPage finds showsVouchers false and
    // accepts the counts of the reply; zeros stand until then.
    this.showTopIcons(TopIcon.fragments, TopIcon.tokens);
    this.showTopCounts(0, 0);
    this.sendLoginMsg(CmdCode.FRAGMENT_MALL_PAGE);
  }

  async onClickRecord(): Promise<void> {
    this.showTab(this.recordNode);
    this.clearRecords();
    const entries = await fetchHistory(this);
    if (!entries) return;
    // Cleared again after the wait: leaving the tab and coming back starts a second fetch, and
    // without this both replies would add their rows.
    this.clearRecords();
    this.noRecordNode.active = entries.length === 0;
    for (const entry of entries) {
      const row = this.recordLay.node.addChild(this.recordItemPre.instantiate());
      row.component(GiftRecordItemScript).show(entry, this.isHideBindPhone());
    }
  }

  onClickMainNodeBtn(_event: unknown, index: string): void {
    this.onShowMainNodePageByIndex(Number(index));
  }

  onClickBack(): void {
    closeViews(ViewConstantVals.GIFTLAYER2);
  }

  onShowMainNodePageByIndex(index: number): void {
    this._currIndex = index;
    this.categoryBtns.forEach((button, place) => (button.interactable = place !== index));
    const items = this._jsonData.totalData?.[index] ?? [];
    // Only a 0, as number or text, hides an item; one without the field is shown.
    const shown = items.filter(item => `${item.homepage_display}` !== '0');
    this.showCells(shown, GIFTS_PER_PAGE, 'big_img');
  }

  /**
   * Takes the same event as a click on a cell, and not showTab, because a reset would lose the
   * itemID that prepareFor stored as payment. If the id is in neither the first category nor
   * special, onClickGift opens the list and the order falls back to vouchers. Ids are compared as
   * numbers, so '12' finds 12.
   */
  onShowDetailProp(shopId: string): void {
    const { totalData, special = [] } = this._jsonData;
    const item = [...(totalData?.[0] ?? []), ...special].find(({ id }) => Number(id) === Number(shopId));
    if (item) events.emit(ConstantVals.GIFTEXCHANGEITEMCLICK, pick(item));
    else this.onClickGift();
  }

  onResetExchangeNode(): void {
    this.exchangeNode.active = this.exchangeTypeNode4.active = this.exchangePropSp.node.active = false;
    for (const form of this.forms) form.reset();
    // A fresh order, so that an itemID from an earlier jump can't pay for the next item.
    this._propInfo = emptyOrder();
  }

  protected askFor({ typeID, name = '', daoju_id }: PickedItem): void {
    const type = Number(typeID);
    this.giftNode.active = false;
    // The gift tab's button is the way back to the list.
    this.giftBtn.interactable = true;
    if (type === GoodsType.PROP) {
      this.exchangeTypeNode4.active = true;
      this.exchangeNodeDontShowPhoneL1.string = name;
      this.exchangeNodeDontShowPhoneL2.string = BackpackManager.getPropDescForId(Number(daoju_id));
      return;
    }
    if (PHONE_ONLY_TYPES.includes(type)) this.showForm(this.exchangeTypeNode1);
    else this.showForm(type === GoodsType.CARD ? this.exchangeTypeNode3 : this.exchangeTypeNode2);
    for (const node of this.p_bindPhoneHideNodeAry) node.active = !this.isHideBindPhone();
    for (const node of this.p_bindPhoneShowNodeAry) node.active = this.isHideBindPhone();
  }

  protected showWait(label: Label, left: number): void {
    label.string = left > 0 ? `重新发送(${left}s)` : '发送验证短信';
    label.node.color = left > 0 ? '#403e3e' : '#762100';
  }

  protected onShowTip(text: string): void {
    tell(text);
  }

  protected onOrdered(crystalsLeft: number, paidWithProp: boolean): void {
    // An order paid with a prop leaves the vouchers as they were, so its reply isn't taken over as
    // their count.
    if (!paidWithProp) setCrystals(crystalsLeft);
  }

  protected override onTaken(): void {
    if (this.isValid) this.onClickBack();
  }

  private offerTabs(): void {
    const [gift, fragment] = [this.giftBtn.node, this.fragmentBtn.node];
    fragment.active = `${GameUtil.getValForKey('open_stoneshop')}` !== '0';
    gift.active = GameUtil.getLQShopOpen();
    this.emptyNode.active = !fragment.active && !gift.active;
    if (!gift.active) fragment.position = gift.position;
    this.showVouchers();
  }

  /** Opens what needs no catalogue, and notes the rest. Gives the id of the one item that is to be ordered. */
  private async prepareFor(data?: GiftLayerData): Promise<string | undefined> {
    // Data of another type than lq asks for one item: itemID is stored to be sent with the order
    // as payment, and getJumpShopId.php turns shopID into the catalogue's id. A refusal gives
    // undefined, and start then opens no order.
    if (data && data.type !== 'lq') {
      this._openUI = 'lqDetail';
      this._propInfo = { propID: '', itemID: data.itemID ?? '', from: 'innerGame' };
      const query = { ...build(), mapperid: data.shopID };
      const reply = await getFromShop<{ status: string; shopID: string }>('getJumpShopId.php', query, { view: this });
      return reply?.status === SUCCESS ? `${reply.shopID}` : undefined;
    }
    if (this.emptyNode.active) return undefined;
    // A request for gifts needs the gift tab; an opening without data prefers fragments, and waits
    // for the gifts only if the fragment tab is off. In the other cases the fragment tab opens at
    // once, without the catalogue.
    if (data ? this.giftBtn.node.active : !this.fragmentBtn.node.active) this._openUI = 'lq';
    else this.onClickFragmentBtnEvent();
    return undefined;
  }

  private async fetchCatalogue(): Promise<boolean> {
    const reply = await getFromShop<{ status: string; msg: Catalogue }>('index.php', build(), { view: this });
    if (reply?.status === SUCCESS) this._jsonData = reply.msg ?? {};
    else if (reply) log.warn(`json status erro,status=${reply.status},url:${shopUrl('index.php')}`);
    return reply?.status === SUCCESS;
  }

  private showTab(shown: Node): void {
    const tabs = [
      [this.giftNode, this.giftBtn],
      [this.fragmentNode, this.fragmentBtn],
      [this.recordNode, this.recordBtn],
    ] as const;
    // start may still be waiting for the catalogue; an empty plan keeps it from pulling the player
    // off the tab picked here.
    this._openUI = '';
    this.emptyNode.active = false;
    this.onResetExchangeNode();
    for (const [node, button] of tabs) {
      node.active = node === shown;
      button.interactable = node !== shown;
    }
  }

  private showTopIcons(first: number, second: number): void {
    this.topIconSp1.spriteFrame = this.topIconSpFrameArr[first];
    this.topIconSp2.spriteFrame = this.topIconSpFrameArr[second];
  }

  /**
   * Reads the state off the second icon, with no flag of its own, so showTopIcons must run before
   * whatever relies on it.
   */
  private get showsVouchers(): boolean {
    return this.topIconSp2.spriteFrame === this.topIconSpFrameArr[TopIcon.crystals];
  }

  private showVouchers(): void {
    const { lUserScore, crystalNum } = GameUtil.userInfo;
    this.showTopCounts(lUserScore, crystalNum);
  }

  private showTopCounts(first: number, second: number): void {
    this.topLab1.string = `${first}`;
    this.topLab2.string = `${second}`;
  }

  private clearRecords(): void {
    this.noRecordNode.active = false;
    this.recordLay.node.destroyAllChildren();
  }

  private showFragmentPage({ fragmentCount, tokenCount, propList }: FragmentMallPageResp): void {
    // The reply can come after a switch to the gift tab; then the voucher counts must stay.
    if (!this.showsVouchers) this.showTopCounts(fragmentCount, tokenCount);
    // Cells are built once and then only refreshed. Ten props make pages of 4, 4 and 2; if a later
    // list is longer, the optional call below skips the entries without a cell.
    if (this.fragmentCells.length === 0) {
      const cells = propList.map(() => this.fragmentItemPre.instantiate());
      this.fragmentCells = cells.map((cell, index) => Object.assign(cell.component(FragmentItemScript), { index }));
      fillPages(this.fragmentPageView, this.fragmentLayPre, cells, FRAGMENT_GOODS_PER_PAGE);
    }
    propList.forEach((entry, index) => this.fragmentCells.at(index)?.show(entry));
  }

  private exchangeFragments({ index, cnt }: { index: number; cnt: number }): void {
    // cnt only tells whether there is anything to exchange; the request asks for a single exchange
    // whatever its size.
    if (cnt === 0) return;
    const body = { id: index, exchangeCount: 1 };
    void playTurn(
      this,
      request(CmdCode.FRAGMENT_MALL_EXCHANGE, buildProto.FragmentExchangeResp, buildProto.FragmentExchangeReq, body),
      {
        present(_awards, { itemId, itemCount }) {
          GameUtil.onShowAwardLayer([{ id: itemId, cnt: itemCount }]);
          BackpackManager.addBackPackCountAndRefresh(itemId, itemCount);
        },
        refresh: () => this.sendLoginMsg(CmdCode.FRAGMENT_MALL_PAGE),
      },
    );
  }
}

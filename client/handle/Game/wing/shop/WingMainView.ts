/*
 * Runs the shop's head, its tabs and its exchange with the server. A chosen tab sends a page
 * query; `takePage` records the ownership from the reply in `WingDataMap` before it refreshes the
 * page, because rows and pages read it there. They raise events in turn, which `initListTag` ties
 * to the handlers for buying, wearing, jumping and the prop count. `_currentTagIndex` holds the
 * last request, so that `askAgain` can repeat it after a purchase or a change of what is worn.
 */
import { openActivity } from '@game/client/handle/layerScript/Activity/activityViews';
import { VipDailyGiftViewConstantVals } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftViewConstantVals';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import {
  MULT_MAINTAG_CLICK_EVENT,
  MULT_SUBTAG_CLICK_EVENT,
  MultFuncBtn,
} from '@game/client/util/Components/tabs/MultFuncBtn';
import { SwitchBaseLayerComponent } from '@game/client/util/Components/tabs/SwitchBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ACTIVITYADNAME as Festival, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { isOn, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { type Award, buildProto, type CannonWingMallPageResp, CmdCode } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, type Node, Sprite, SpriteFrame, Toggle } from '@game/engine';
import { WingCommonConfig, WingDataMap, WingMainSubContentIndex as Page } from '../WingConstanVals';
import { cannonWingCommonFunc } from './cannonWingCommonFunc';

const { buyTypeList, dataTagIndex } = WingCommonConfig;
const NO_TAB = -1;
const BUILD_TAG = 7;
/**
 * Tabs are counted by position in `dataTagIndex`, while the server speaks of tags, so the tag has
 * to be turned into a position before a jump.
 */
const BUILD_TAB = dataTagIndex.indexOf(BUILD_TAG);
/** The pages that show what is worn. */
const GEAR_TABS: readonly number[] = [Page.CANNON, Page.WING, Page.EXCHANGE];
const SKIN_LIST = 'fish/cannonSelect/cannonSelect';
const NOBLE_TABS = [
  { title: '炮  台', customData: '1', offsetX: 5 },
  { title: '翅  膀', customData: '2', offsetX: 5 },
];

/** What the plus signs in the head buy. */
export const Currency = { score: '0', tickets: '1' } as const;

/**
 * The shop of cannons and wings. Its pages only raise events; it confirms and sends. It opens on the tab that its data
 * names, or with -1 and -2 on the nobles' cannons and wings.
 */
export class WingMainView extends SwitchBaseLayerComponent {
  p_score = bind(Label);
  p_ticket = bind(Label);
  p_showHaveToggle = bind(Toggle);
  /** The shop's, and the star page's. */
  shopBgs = bindAll(SpriteFrame);
  exMultFunBtn = bind(MultFuncBtn);
  /** What the player has of the prop that wings or the nobles' offers cost. */
  wingTicket = bind(AwardIconComponent);

  protected override switchTagEventName = WingCommonConfig.SwitchToTag;

  /** The player's last choice; `NO_TAB` for the nobles' exchange. */
  private _currentTagIndex = 0;
  private _curWingTicketCount = 0;
  /**
   * The type of the last nobles' query, which `askAgain` needs because `NO_TAB` alone doesn't tell
   * cannons from wings.
   */
  private nobleType = 0;

  override onLoad(): void {
    const opening = Number(PopDataLayer.of(this, ViewConstantVals.CANNONSELECT).data) || 0;
    const hasNobles = isOn(ConstantVals.feature_honour_noble);
    this.exMultFunBtn.node.active = hasNobles;
    if (hasNobles) this.exMultFunBtn.SubTagArray = NOBLE_TABS;
    // `in` tests the positions of the array, not its values. A negative or too large number
    // therefore gives `NO_TAB`.
    this.defaultTag = opening in dataTagIndex ? opening : NO_TAB;
    this.initListTag();
    this.showPurse();
    this.askForMissingCatalogue();
    super.onLoad();
    // Turns -1 into sub-tab "0" and -2 into "1". The click is put off with a delay of 0, so that
    // it comes after the rest of `onLoad`.
    if (opening < 0 && hasNobles) this.scheduleOnce(() => this.exMultFunBtn.clickMainTagCb(null, `${-opening - 1}`), 0);
  }

  override onDestroy(): void {
    // The flag lives outside the view and would otherwise still filter the lists when the shop is
    // opened again.
    WingDataMap.isShowUse = false;
  }

  override initLisenters(): void {
    this.listen(CmdCode.CANNON_WING_MALL_PAGE, buildProto.CannonWingMallPageResp, this.takePage);
    this.listen(CmdCode.CANNON_WING_ONOFF, null, this.askAgain);
    this.listen(CmdCode.NOBLE_MALL_PAGE, buildProto.NobleMallPageRes, page => {
      this.setBgByIndex(Page.NOBLE_EX_CANNON);
      this.refreshSubContent(Page.NOBLE_EX_CANNON, page);
    });
  }

  /**
   * Says no to the page command of the other kind: the ordinary page while the nobles' page is
   * shown, the nobles' page while it isn't. Other commands are left to the base class.
   */
  override wants(cmd: number): boolean {
    const isForNobles = this.shownIndex === Page.NOBLE_EX_CANNON;
    return cmd !== (isForNobles ? CmdCode.CANNON_WING_MALL_PAGE : CmdCode.NOBLE_MALL_PAGE) && super.wants(cmd);
  }

  sendMainQuery(tab: number): void {
    // Noted before the reply arrives, so a renewal in the meantime already asks for the new tab.
    this._currentTagIndex = tab;
    this.sendLoginMsg(CmdCode.CANNON_WING_MALL_PAGE, buildProto.CannonWingMallPageReq, { tag: dataTagIndex[tab] });
  }

  sendNobleQuery(type: number): void {
    this.nobleType = type;
    this._currentTagIndex = NO_TAB;
    this.sendLoginMsg(CmdCode.NOBLE_MALL_PAGE, buildProto.NobleMallPageReq, { type });
  }

  /**
   * Renews the page after a purchase or the like. The player may have turned to another page since, which then stays.
   */
  askAgain(): void {
    // Tabs outside `GEAR_TABS`, such as the one for building, are not asked for again here.
    if (this._currentTagIndex === NO_TAB) this.sendNobleQuery(this.nobleType);
    else if (GEAR_TABS.includes(this._currentTagIndex)) this.sendMainQuery(this._currentTagIndex);
  }

  /**
   * `mallId` finds the price, but `originalId`, if there is one, is what gets bought: for the
   * entry CB063 the request carries CB06. An entry that the catalogue lacks gives an error tip; a
   * term without an offer ends without a word.
   */
  sendBuyMsg(mallId: string, days: number | string, options?: { originalId?: string }): void {
    const entry = WingDataMap.cannonWingMall[mallId];
    if (!entry) return GameUtil.tipsParseJsonError();
    const offer = cannonWingCommonFunc.getBuyShopInfo(entry.exchangePrice, days);
    if (!offer) return;
    const [paid, granted] = [offer.useId, offer.getPropId].map(id => BackpackManager.getPropNameForId(id));
    void ResourceLoadUtil.openTipsTwo({
      str: `是否花费${offer.useCount}${paid}购买${granted}`,
      okCall: () => {
        events.emit(WingCommonConfig.notifyClickWingCannonClick, mallId, mallId);
        this.buy(options?.originalId ?? mallId, offer.days);
      },
    });
  }

  sendCancelUse(opt: number, id: string): void {
    this.sendLoginMsg(CmdCode.CANNON_WING_ONOFF, buildProto.CannonWingOnOffReq, { opt, id });
  }

  /**
   * Exchange goes to a tab and vip to the daily gift. Only `get` looks at `activityType`: a
   * running event is opened, and otherwise the player is sent to the building tab or told that the
   * event isn't on.
   */
  notifyJump(getFrom: number, activityType = 0): void {
    if (getFrom === buyTypeList.exchange) events.emit(WingCommonConfig.SwitchToTag, Page.EXCHANGE);
    if (getFrom === buyTypeList.vip) open(VipDailyGiftViewConstantVals.MAIN);
    if (getFrom !== buyTypeList.get) return;
    if (GameUtil.getActInfoByType([activityType]).length > 0) openActivity(activityType);
    // The event gives the parts, but a player who has them builds at any time.
    else if (activityType === Festival.SHUANGDAN) events.emit(WingCommonConfig.SwitchToTag, BUILD_TAB);
    else tell('活动暂未开启,敬请期待~');
  }

  setPropInfo({ id, count }: Award, spent: number | null): void {
    // With `null` the count is the new total; with any other value it is taken off the remembered
    // total. From 2000, a count of 60 leaves 1940, and the result doesn't fall below 0.
    this._curWingTicketCount = Math.max(0, spent === null ? count : this._curWingTicketCount - count);
    this.wingTicket.setIcon(id, this._curWingTicketCount);
  }

  setTagList(tab: number): void {
    this.changeView(tab);
  }

  onClicMultMainBtn(): void {
    this.tags.setTotalTagByState(false);
  }

  clickExSubBtnCb(type: unknown): void {
    this.sendNobleQuery(Number(type));
  }

  onClickCheckToggle(): void {
    // Stored as well as announced, so that the choice is still known when another tab is opened.
    WingDataMap.isShowUse = this.p_showHaveToggle.isChecked;
    events.emit(WingCommonConfig.notifyCannonWingShowUseProp, WingDataMap.isShowUse);
  }

  onClickAdd({ target }: ClickEvent, currency: string): void {
    GameUtil.unMadClick(target);
    GameUtil.openMallFor(currency === Currency.score ? PropId.SCORE : PropId.TICKET);
  }

  /** The row of all skins covers the shop, and closes with it. */
  onClickSkinList({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    void this.spawn(SKIN_LIST, { sameName: 'keep' });
  }

  protected override switchTagDelegate(_tag: Node, tab: number): void {
    if (this.exMultFunBtn.MainTagState) this.exMultFunBtn.flodMultBtn();
    this.sendMainQuery(tab);
    // The background changes at once, while the content waits for the reply.
    this.setBgByIndex(tab);
  }

  private initListTag(): void {
    events.on(WingCommonConfig.notifyCannonWingBuy, this.sendBuyMsg, this);
    events.on(WingCommonConfig.notifyWingUseOrCncel, this.sendCancelUse, this);
    events.on(WingCommonConfig.notifyCannonWingJump, this.notifyJump, this);
    events.on(WingCommonConfig.change_taglist_index, this.setTagList, this);
    events.on(WingCommonConfig.initPropInfo, this.setPropInfo, this);
    // The arrow drops what the event carries. Passed on directly, a first argument would take the
    // place of the default ticket count.
    events.on(ConstantVals.UPDATEUSERINFO, () => this.showPurse(), this);
    events.on(MULT_MAINTAG_CLICK_EVENT, this.onClicMultMainBtn, this);
    events.on(MULT_SUBTAG_CLICK_EVENT, this.clickExSubBtnCb, this);
  }

  /** The hall asks for it once after a login, and that reply may have been lost. */
  private askForMissingCatalogue(): void {
    if (Object.keys(WingDataMap.cannonWingMall).length > 0) return;
    const nameList = [WingCommonConfig.cannon_wing_config, 'cannon_wing_mall_config'];
    this.sendLoginMsg(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigReq, { nameList });
  }

  private setBgByIndex(page: number): void {
    // The comparison gives 1 for the star page and 0 for the others, which is the order of
    // `shopBgs`.
    this.node.get('bg', Sprite).spriteFrame = this.shopBgs[Number(page === Page.UPLEVEL)];
  }

  private showPurse(tickets = GameUtil.userInfo.giftCount): void {
    this.p_score.string = addComma(GameUtil.userInfo.lUserScore);
    this.p_ticket.string = addComma(tickets);
  }

  private takePage(page: CannonWingMallPageResp): void {
    const { tag, pTickets, itemList, cannonWingAdvance } = page;
    this.showPurse(pTickets);
    // Hidden before the page is refreshed, because the refresh may raise `initPropInfo` and must
    // have the last word.
    this.wingTicket.node.active = false;
    for (const { id, leftSeconds, ...ownership } of itemList) {
      const pair = cannonWingAdvance.find(({ advanceId }) => advanceId === id);
      // Marks the advanced form and points it back to its base, which keeps it from getting a row
      // of its own. If the catalogue lacks the entry, the marks land on a throwaway object.
      if (pair) Object.assign(WingDataMap.cannonWingMall[id] ?? {}, { advanceId: pair.id, isAdvance: true });
      WingDataMap.usePropMap[id] = { ...ownership, leftTime: leftSeconds };
    }
    // Ownership has been recorded by now, so a reply with an unknown tag still counts but
    // refreshes no page.
    if (!dataTagIndex.some(known => known === tag)) return;
    // Tags start at 1 and pages at 0, so tag 2 is page 1. The building tag doesn't follow that
    // rule and is mapped by hand.
    const index = tag === BUILD_TAG ? Page.BUILD : tag - 1;
    this.p_showHaveToggle.node.active = index <= Page.WING;
    this.refreshSubContent(index, page);
  }

  /** A purchase gives a prop, which the award view uses at once. */
  private buy(id: string, days: string): void {
    // The award view may call this after the shop has been closed, hence the check.
    const overCallBack = () => this.isValid && this.askAgain();
    const asked = request(
      CmdCode.CANNON_WING_EXCHANGE,
      buildProto.CannonWingExchangeResp,
      buildProto.CannonWingExchangeReq,
      { id, days },
    );
    void playTurn(this, asked, {
      present: (_awards, { getItemId }) =>
        open(ViewConstantVals.OPENAWARDLAYER, {
          items: [{ id: getItemId, cnt: 1 }],
          autoUse: true,
          use: '1',
          bLock: false,
          bOpenUse: true,
          ext: { overCallBack },
        }),
      // After an answer the award view renews the page through `overCallBack`. Without one that
      // view doesn't open, so the page is asked for here, in case the purchase went through all
      // the same.
      refresh: wasAnswered => wasAnswered || overCallBack(),
    });
  }
}

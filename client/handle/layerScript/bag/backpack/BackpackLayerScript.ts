/*
 * Lists the player's stacks in four tabs and turns the buttons beside them into requests or into
 * other views. reload asks for the whole bag, takeBag stores the answer, rebuild recounts it and
 * files it into the tabs, and draw shows the current tab with the former choice restored. Cells
 * and count choosers speak to this view through global events. An operation leaves through
 * operate; its answer arrives at takeOutcome, which either adjusts the stacks on the spot or asks
 * for the bag again. The fields selected, isOwnRequest and countUnderWay carry what that answer
 * needs between the two.
 */
import { openActivityView } from '@game/client/handle/layerScript/Activity/activityViews';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ACTIVITYNAME, ConstantVals, MODULEGUIDE_LIST } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ask, closeViews, isInHall, isInRoom, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PropId, USE_OPERATION } from '@game/common/data/props';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode, type PackageItem, type LoginServerPackageResp } from '@game/common/proto';
import {
  type GlobalEvents,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Node,
  Prefab,
  ScrollView,
} from '@game/engine';
import { needsBoundPhone, operationRequest } from '../../award/propUse';
import { featureOf } from '../featureOf';
import { PropFrameNoolPoolUtil } from '../PropFrameNoolPoolUtil';
import { gain, spend, stacksOf } from '../stacks';
import { BagDetails } from './BagDetails';
import { MaxCountScript } from './MaxCountScript';
import { Shelf } from './Shelf';
import { Operation } from './slots';

const VOUCHER_GUIDE = 10201;
const GUIDE_FINISHED = -1;
const IN_BACKPACK = 2;
/** Its use is confirmed by a tip, whatever it brings. */
const QUIET_PROP = 100395;

const phoneMoney = () => GameUtil.globalDataInfo.luckComponentPropId.simMoney;

/** Everything that the player owns, in four tabs, and the ways to use, discard, compose or give it. */
export class BackpackLayerScript extends WebsocketComponent {
  mainBtnArray = bindAll(Button);
  allLay = bind(Node);
  propLay = bind(Node);
  materialLay = bind(Node);
  otherLay = bind(Node);
  allScro = bind(ScrollView);
  propScro = bind(ScrollView);
  materialScro = bind(ScrollView);
  otherScro = bind(ScrollView);
  details = bind(BagDetails);
  useMaxPre = bind(Prefab);

  private shelves: Shelf[] = [];
  private tab = 0;
  /**
   * The count is that of the chosen stack, not of all the player owns, and position is an index
   * into the entries of the current tab.
   */
  private selected?: { id: number; count: number; position: number };
  /**
   * True from the moment operate sends something until OPENITEMUSE announces a use begun
   * elsewhere. It decides whether an answer is shown to the player or merely counted.
   */
  private isOwnRequest = false;
  /**
   * How many items the awaited answer will use up; updateCounts takes the number from here, not
   * from the reply.
   */
  private countUnderWay = 0;
  private mayStartGuide = true;

  private get shelf(): Shelf {
    return this.shelves[this.tab];
  }

  override onLoad(): void {
    const grids = [this.allLay, this.propLay, this.materialLay, this.otherLay];
    const scrolls = [this.allScro, this.propScro, this.materialScro, this.otherScro];
    // The index doubles as the layName by which a tapped cell names its tab, and select turns it
    // back into a number.
    this.shelves = grids.map((grid, tab) => new Shelf(`${tab}`, grid, scrolls[tab]));
    const guides = GameUtil.globalDataInfo._moduleGuideList?.groupList;
    // A guide missing from the list compares undefined with GUIDE_FINISHED, so it counts as not
    // yet finished.
    this.mayStartGuide =
      guides?.find(({ groupId }) => groupId === MODULEGUIDE_LIST.OpenPackage)?.currId !== GUIDE_FINISHED;
    GameUtil._inDOVA = IN_BACKPACK;

    // All listeners stand before the reload at the end, so its answer finds them ready.
    this.listen(CmdCode.LOGIN_PACK_ITEM_RELOAD, buildProto.LoginServerPackageReloadResp, ({ items }) =>
      this.takeBag(items),
    );
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, this.takeOutcome);
    events.on(ConstantVals.CLICKITEM, this.select, this);
    events.on(ConstantVals.SENDPROPOPT, this.operate, this);
    events.on(ConstantVals.RELOADBACKPACK, this.reload, this);
    events.on(ConstantVals.HIDEBAGPROPINFO, () => this.details.hide(), this);
    events.on(ConstantVals.OPENITEMUSE, this.expectForeignUse, this);
    void this.reload();
  }

  override onDestroy(): void {
    RedPointManager.setNodeVisibleByKey('RD_ROOM_Bag', false);
    // The cache may have shown old counts, and the answer that corrects them may come when the view has closed.
    GameUtil.sendQueryThinPackInfo();
    super.onDestroy();
  }

  onClickMainBtn(_event: ClickEvent | null, tab: string): void {
    // Without the pool there are no cells to draw a tab with, so the tap is dropped and the
    // current tab stays.
    if (!PropFrameNoolPoolUtil.itemPrePool) return;
    // The position belongs to the tab being left, so the choice is dropped before drawing.
    this.selected = undefined;
    this.tab = Number(tab);
    this.draw(true);
  }

  /**
   * A prop with a feature of its own leads there first. Otherwise, if one use takes 5, an owner of
   * 4 is told so, a stack of 12 opens the chooser, and a stack of 1 sends a use of 1 directly. The
   * shortage is judged by all that is owned, the chooser's limit by the chosen stack.
   */
  onClickUseBtn(): void {
    this.details.rest(Operation.ShiYong);
    if (!this.selected) return tell('请选择要使用的道具');
    const { id, count } = this.selected;
    const feature = featureOf(id);
    if (feature) return this.leaveFor(feature);
    const owned = BackpackManager.getUserItemCount(id);
    const least = BackpackManager.getItemInfoForID(id).nPerconsume;
    // A single item passes this check even when one use takes more.
    if (owned > 1 && owned < least) {
      if (id === PropId.CRYSTAL) this.leaveFor(ViewConstantVals.GIFTLAYER2, { type: 'lq' });
      else tell(`道具数量不足,需要${least}个才可使用`);
    } else if (count > 1) this.chooseCount({ id, canUse: 1, useCnt: least, maxCnt: count });
    else events.emit(ConstantVals.SENDPROPOPT, { opt: USE_OPERATION, cnt: 1 });
  }

  onClickSellBtn(): void {
    this.details.rest(Operation.ChuShou);
    if (!this.selected) return tell('请选择要丢弃的道具');
    const { id, count } = this.selected;
    // Also for a single one, which may be worth far more than it sells for.
    this.chooseCount({ id, canUse: 0, maxCnt: count });
  }

  onClickComposeBtn(): void {
    open(ViewConstantVals.COMPOSE, { clickID: this.selected?.id ?? 0, nBagClickID: this.selected?.position ?? 0 });
  }

  async onClickThankBtn(): Promise<void> {
    this.details.rest(Operation.ZengSong);
    if (!this.selected) return;
    // Read before the wait, so that a different choice made meanwhile does not change what is
    // given.
    const { id: itemID, count: cnt } = this.selected;
    const reply = await this.askLoginData(
      CmdCode.LOGIN_SERVER_CHECK_GIVE_LIMIT,
      buildProto.LoginServerCheckGiveLimitResp,
    );
    if (reply?.statusCode === 0) this.leaveFor(ViewConstantVals.THANKLAYER, { itemID, cnt });
  }

  onClickClose(): void {
    for (const shelf of this.shelves) shelf.hide();
    closeViews(ViewConstantVals.BAG);
  }

  /**
   * The bag closes in any case, even when the player is in a room and gets a message instead of
   * the treasure view.
   */
  private leaveFor(view: ViewDescriptor, data?: object): void {
    this.onClickClose();
    // Neither the dice board nor the treasure is played in a room.
    if (view === ViewConstantVals.RICHMAN) openActivityView(ACTIVITYNAME.RICHMAN);
    else if (view === ViewConstantVals.DRAGONTREASURE && isInRoom()) tell('该活动无法在游戏内参加，请前往大厅操作！');
    else open(view, data);
  }

  private async reload(): Promise<void> {
    // The view may be closed while the pool is being prepared, and if init fails nothing is asked
    // for.
    if ((await PropFrameNoolPoolUtil.init()) && this.isValid) ask(CmdCode.LOGIN_PACK_ITEM_RELOAD);
  }

  private takeBag(items: readonly PackageItem[]): void {
    // The guide needs all three conditions, and then a crystal among the items.
    const isGuideDue = this.mayStartGuide && isInHall() && !GameUtil.globalDataInfo.bShowComposeLayer;
    if (isGuideDue && items.some(({ id }) => id === PropId.CRYSTAL)) LoginManger.onDealModuleGuide(VOUCHER_GUIDE);
    // Remembered places for the stacks; an empty record serves when none can be read.
    const places = parseJson<Record<number, number>>(GameUtil.getValForKey('BagIndex')) ?? {};
    BackpackManager.clearUserBagInfo();
    stacksOf(items, places).forEach(BackpackManager.setUserBagInfo);
    this.rebuild();
    events.emit(`${ConstantVals.LOAD_PAGE_DONE}${ViewConstantVals.BAG.name}`);
  }

  /** Counts the stacks for the whole client, and files them into the tabs. */
  private rebuild(): void {
    const bag = BackpackManager.getUserBagInfo();
    // The loop adds each stack to the total so far, so old totals must go first. Stacks of 5 and
    // 99 then give 104.
    BackpackManager.clearAllUserItemInfo();
    for (const { nID, nCnt, nValidData, tGetTimeStr } of bag) {
      BackpackManager.setUserItemInfo(nID, BackpackManager.getUserItemCount(nID) + nCnt);
      // These two values are kept per prop, not per stack, so the last stack in the list decides
      // them.
      Object.assign(BackpackManager.getItemInfoForID(nID), { nValidData, tGetTimeStr });
    }
    // Tab 0 takes everything; each other tab takes the type one below its own number, so type 0
    // lands in tab 1.
    this.shelves.forEach((shelf, tab) => (shelf.entries = bag.filter(({ nType }) => tab === 0 || nType === tab - 1)));
    this.draw();
    BackpackManager.refreshCrystalMatchCardGreenDiamond();
    events.emit(ConstantVals.UPDATEUSERINFO);
  }

  /** What the player has chosen stays chosen while he owns it. */
  private draw(isNewTab = false): void {
    this.mainBtnArray.forEach((button, index) => (button.interactable = index !== this.tab));
    for (const shelf of this.shelves) if (shelf !== this.shelf) shelf.hide();
    this.shelf.show(isNewTab);
    const { id: propID = 0, position = -1 } = this.selected ?? {};
    const { entries } = this.shelf;
    // Stays on the same position if that stack still holds the same prop, otherwise moves to the
    // first stack of it. If none is left the index is -1, no count is found, and the details are
    // reset.
    const place = entries[position]?.nID === propID ? position : entries.findIndex(({ nID }) => nID === propID);
    const { nCnt, expireTime } = entries[place] ?? {};
    // Goes through select as a tap would, so the mark, the details and the stored count are all
    // renewed.
    if (nCnt) return this.select({ propID, layName: `${this.tab}`, nBagClickID: place, cnt: `${nCnt}`, expireTime });
    this.selected = undefined;
    this.details.reset();
  }

  private select({ propID, layName, nBagClickID, cnt, expireTime }: GlobalEvents['CLICKITEM'][0]): void {
    this.selected = { id: propID, count: Number(cnt), position: nBagClickID };
    if (layName) this.shelves[Number(layName)].mark(nBagClickID);
    this.details.show(propID, expireTime);
  }

  private chooseCount(limits: Partial<Pick<MaxCountScript, 'id' | 'canUse' | 'useCnt' | 'maxCnt'>>): void {
    const chooser = this.useMaxPre.instantiate();
    // The limits are set before the chooser joins the tree, so they are in place when it comes to
    // life.
    Object.assign(chooser.component(MaxCountScript), limits);
    this.node.addChild(chooser);
  }

  /**
   * Runs for the use button and for the chooser alike, through SENDPROPOPT. Both checks come
   * before any state changes, so a player sent away to bind a phone or verify a name leaves
   * nothing under way.
   */
  private async operate({ opt, cnt }: GlobalEvents['SENDPROPOPT'][0]): Promise<void> {
    if (!this.selected) return;
    const { id } = this.selected;
    if (needsBoundPhone(id)) return open(ViewConstantVals.BINDINGPHONE);
    if (GameUtil.onCheckRealNameAuth(id)) return;
    // Set before the request goes out, because takeOutcome reads both fields when the answer
    // comes.
    this.isOwnRequest = true;
    this.countUnderWay = cnt;
    this.details.hide();
    const reply = await this.askLoginData(
      CmdCode.LOGIN_PACK_ITEM_OPT,
      buildProto.LoginServerPackageResp,
      buildProto.LoginServerPackageReq,
      operationRequest(id, cnt, opt),
    );
    // An answer is dealt with in takeOutcome; only silence goes on to the lines below.
    if (reply) return;
    // The server may have done it all the same.
    GameUtil.queryUserScore();
    await this.reload();
  }

  /**
   * Prepares for the answer to a use that another view has sent: the stacks will change by this
   * count, but no gains or messages are shown here.
   */
  private expectForeignUse({ cnt }: { cnt: number }): void {
    this.isOwnRequest = false;
    this.countUnderWay = cnt;
  }

  private takeOutcome(reply: LoginServerPackageResp): void {
    if (!this.isOwnRequest) return this.updateCounts(reply);
    const { openpage, mapperid, itemid, type, items } = reply;
    // Leaves without touching the stacks; closing the bag sends a query for the counts anyway.
    if (openpage) {
      return this.leaveFor(ViewConstantVals.GIFTLAYER2, {
        shopID: `${mapperid}`,
        itemID: `${itemid}`,
        type: 'lqDetail',
      });
    }
    // Keeps the guide from starting on a reload that follows a use.
    if (type === USE_OPERATION) this.mayStartGuide = false;
    const isQuiet = type === USE_OPERATION && itemid === QUIET_PROP;
    if (isQuiet) tell('使用道具成功');
    else showGains(reply);
    // Gains that include phone money fetch the whole bag anew; other gains are added to the stacks
    // at hand.
    if (!isQuiet && items.some(({ id }) => id === phoneMoney())) void this.reload();
    else this.updateCounts(reply);
  }

  private updateCounts({ itemid, items }: LoginServerPackageResp): void {
    ask(CmdCode.CLEAR_NEW_DATA);
    const bag = BackpackManager.getUserBagInfo();
    // Both changes precede rebuild, which reads the bag again for its totals and tabs. Discarding
    // 7 of 104 leaves 97 to count.
    spend(bag, itemid, this.countUnderWay);
    for (const item of items) gain(bag, item);
    this.rebuild();
    // The bag doesn't know what has dropped since it was listed: auto fire goes on under it.
    GameUtil.sendQueryThinPackInfo();
  }
}

function showGains({ type, addScore, score, items }: LoginServerPackageResp): void {
  const gains = items.map(({ id, count }) => ({ id, cnt: count }));
  if (addScore > 0) {
    // The score comes apart from the items, so it is put in front of them as an entry of its own.
    // addScore is the gain to show, while score goes to the hall's display.
    gains.unshift({ id: PropId.SCORE, cnt: addScore });
    BackpackManager.refreshHallAllScore(score);
  }
  // With nothing gained, a short message names the operation instead, so a discard that brings
  // nothing is still confirmed.
  if (gains.length > 0) GameUtil.onShowAwardLayer(gains);
  else tell(type === USE_OPERATION ? '使用道具成功' : '丢弃道具成功');
}

import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { placeInstance } from '@game/client/res/spawn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { RedPointChange } from '@game/client/util/events';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DailyRedPackResp, type LoginServerActivityListResp } from '@game/common/proto';
import { bind, events, List, Node, Prefab, ScrollView } from '@game/engine';
import { GuoQingView323 } from '../323/GuoQingDefine323';
import { Activity327ConstanVals } from '../327/Activity327ConstanVals';
import { ActivityAdComponent } from '../ActivityAdComponent';
import { type ActivityClick, ActivityItemScript } from './ActivityItemScript';
import { type ActivityReply, CentrePage } from './CentrePage';
import { listRequest } from './listRequest';
import { type CentreRow, pageOf, parseRows, shownRows, Type } from './rows';

export interface CentreData {
  /** The activity to select first. */
  type?: number | string;
  /** The hall's queue of adverts has opened it. */
  ad?: boolean;
  /** Inside the notice view: that begins with the notices, or has nothing else. */
  notice?: boolean;
  isLogin?: boolean;
}

type PageReply = ActivityReply | DailyRedPackResp;

const queryRedPointWhenOpen = [310];
/** These pages show and close a wait layer of their own. */
const _queryActInfoDontRemoveMap = [319];
/** What the button of an advert page opens. */
const _commonViewMap: Partial<Record<number, ViewDescriptor>> = {
  327: Activity327ConstanVals.FESTIVAL11,
  334: ViewConstantVals.ACTIVITY_334,
};

/** The activity centre: a button for each running activity, and the page of the selected one. */
export class ActivityLayerScript extends WebsocketComponent {
  actBtnScr = bind(List);
  rightNode = bind(Node);
  /** Shown when nothing runs. */
  emptyNode = bind(Node);

  private isStarted = false;
  private _listJsonData: CentreRow[] = [];
  private _trueData: CentreRow[] = [];
  private selected?: CentreRow;
  /** The first row stands in for an activity that was asked for and isn't listed. */
  private awaitsAsked = false;
  /** Counts the emptyings of the page area, so that a page that loads slowly knows it is no longer wanted. */
  private pageTurns = 0;
  private readonly changedRedPoints = new Map<number, boolean>();

  private get data(): CentreData {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY).data ?? {};
  }

  override start(): void {
    if (!this.checkDontShow()) this.init();
  }

  override onDestroy(): void {
    if (!this.isStarted) return;
    if (this.data.ad) GameUtil.setPopViewAdListDelayUnLock();
    GameUtil.globalDataInfo.bActivityLayerShow = false;
    events.emit(ConstantVals.SENDACTIVITYRP, { rp: this._trueData.some(row => this.hasRedPoint(row)) });
    if (Number(this.data.type) === Type.qzoneGift) events.emit(ConstantVals.AWARDANIMPLAYOVER);
  }

  /** Inside the notice view the centre waits until its tab is selected. */
  checkDontShow(): boolean {
    return Boolean(this.data.isLogin || (this.data.notice && !this.isStarted));
  }

  /** Once the list has led to another row, the former row's page is asked for no more: its activity may be over. */
  override wants(cmd: number): boolean {
    const isPage = cmd === CmdCode.LOGIN_SERVER_ACTIVITY_QUERY;
    return super.wants(cmd) && (!isPage || Boolean(this.selected && pageOf(this.selected)?.isQueried));
  }

  init(): void {
    if (this.isStarted || this.data.isLogin) return;
    this.isStarted = GameUtil.globalDataInfo.bActivityLayerShow = true;
    events.on(ConstantVals.CHANGEACTRP, this.onSetActRedPoint, this);
    events.on(ConstantVals.ACTIVITYITEMCLICK, this.onClickItemByType, this);

    const { LOGIN_SERVER_ACTIVITY_LIST: LIST, LOGIN_SERVER_ACTIVITY_QUERY: QUERY } = CmdCode;
    const isRain = () => this.selected?.type === Type.redPackRain;
    this.listen(QUERY, buildProto.LoginServerQueryDaliyActivityResp, reply => isRain() || this.onPageReply(reply));
    this.listen(QUERY, buildProto.DailyRedPackResp, reply => isRain() && this.onPageReply(reply));
    // A list that was kept from the last opening may come first, and a changed one after it.
    this.listen(LIST, buildProto.LoginServerActivityListResp, this.showList);
    void this.askLoginData(
      LIST,
      buildProto.LoginServerActivityListResp,
      buildProto.LoginServerActivityListReq,
      listRequest(),
    );
  }

  renderEvent(itemNode: Node, index: number): void {
    const row = this._trueData[index];
    const item = itemNode.component(ActivityItemScript);
    itemNode.name = `row${row.type}`;
    item.redPointNode.active = this.hasRedPoint(row);
    item.itemBtn.interactable = row.type !== this.selected?.type;
    void item.showRow(row);
  }

  onClickItemByType(click?: ActivityClick): void {
    if (!click) return tell('not read type');
    const { nType: type, nID: id } = click;
    this.awaitsAsked = false;
    const row = this._listJsonData.find(each => each.type === type && each.id === id) ?? { type, id, extroinfo: '' };
    this.selected = row;
    GameUtil.setActTypeClickInfo(type, true);
    this.actBtnScr.updateAll();
    GameUtil.sendNewRedPointReq(type);
    this.emptyPageArea();
    if (pageOf(row)?.isQueried) GameUtil.sendActQuery(id);
    else void this.showPage(row);
  }

  onSetActRedPoint({ type, rp }: RedPointChange): void {
    this.setActRedPointByType(Number(type), rp);
    this.checkChildActRedShow(Number(type));
  }

  setActRedPointByType(type: number, isOn: boolean): void {
    this.changedRedPoints.set(type, isOn);
    this.actBtnScr.updateItem(this._trueData.flatMap((row, index) => (row.type === type ? index : [])));
  }

  /** The national day keeps its red point until each of its pages has been seen. */
  checkChildActRedShow(type: number): void {
    const { ACT_RED_TYPE, ACT_RED_NAME, RedType } = GuoQingView323;
    if (type !== ACT_RED_TYPE || !RedPointManager.checkChildActRedFirstShow(RedType)) return;
    GameUtil.globalDataInfo.getActRedPoint().set(type, true);
    this.setActRedPointByType(type, true);
    RedPointManager.setNodeVisibleByKey(ACT_RED_NAME, true);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY);
  }

  onClickBG(): void {
    events.emit(ConstantVals.ACTIVITYBGCLICK);
  }

  private hasRedPoint({ type }: CentreRow): boolean {
    return this.changedRedPoints.get(type) ?? GameUtil.getActRedPoint(type);
  }

  private showList({ data }: LoginServerActivityListResp): void {
    this._listJsonData = parseRows(data);
    this._trueData = shownRows(this._listJsonData);
    for (const { type } of this._trueData) if (queryRedPointWhenOpen.includes(type)) GameUtil.sendNewRedPointReq(type);
    this.actBtnScr.numItems = this._trueData.length;
    const asked = this._listJsonData.find(row => row.type === Number(this.data.type) && pageOf(row));
    const [listed] = this.listed(this.selected);
    if (!listed || (asked && this.awaitsAsked)) this.selectFirst(asked);
    // The list itself tells some pages what to show, such as whether today is a festival.
    else if (listed.extroinfo !== this.selected?.extroinfo)
      this.onClickItemByType({ nType: listed.type, nID: listed.id });
    this.emptyNode.active = !this.selected;
    // The player hasn't asked for the centre, so it closes if nothing on the list has a page.
    if (!this.selected && this.data.ad) this.onClickClose();
  }

  private listed(row?: CentreRow): CentreRow[] {
    return [...this._trueData, ...this._listJsonData].filter(({ type, id }) => type === row?.type && id === row.id);
  }

  private selectFirst(asked?: CentreRow): void {
    const row = asked ?? this._trueData.at(0);
    if (!row) return;
    events.emit(ConstantVals.ACTIVITYITEMCLICK, { nType: row.type, nID: row.id });
    this.awaitsAsked = !asked;
    const index = asked ? this._trueData.findLastIndex(({ type }) => type === asked.type) : 0;
    // At once: each row that glides past would fetch its pictures.
    if (index > 0) this.actBtnScr.scrollTo(index, 0);
  }

  /** Answers to every query come here, also to other views'. Only the selected row's counts. */
  private onPageReply(reply: PageReply): void {
    const row = this.selected;
    if (row?.id !== reply.activitiId || _queryActInfoDontRemoveMap.includes(row.type)) return;
    if (!pageOf(row)?.isQueried) return;
    const page = this.rightNode.getComponentInChildren(CentrePage<PageReply>);
    if (page?.takesNews && page.actID === row.id) return page.fill(reply);
    this.pageTurns++;
    void this.showPage(row, reply);
  }

  private emptyPageArea(): void {
    this.pageTurns++;
    this.rightNode.destroyAllChildren();
  }

  private async showPage(row: CentreRow, reply?: PageReply): Promise<void> {
    const [turn, path] = [this.pageTurns, pageOf(row)?.path];
    const prefab = path && (await this.load(path, Prefab));
    const isWanted = () => this.isValid && turn === this.pageTurns;
    if (!path || !isWanted()) return;
    if (!prefab) return ResourceLoadUtil.offerRetry(() => isWanted() && void this.showPage(row, reply));
    // A newer answer's page takes the place of the older one's, and stays where the player has scrolled that.
    const places = this.scrollViews.map(({ offset }) => offset);
    this.rightNode.destroyAllChildren();
    placeInstance(prefab, this.rightNode, { setup: node => this.tellPage(node, row, reply) });
    this.scheduleOnce(() => places.forEach((place, index) => this.scrollViews[index]?.scrollToOffset(place)));
  }

  private get scrollViews(): ScrollView[] {
    return this.rightNode.getComponentsInChildren(ScrollView);
  }

  private tellPage(node: Node, { type, id }: CentreRow, reply?: PageReply): void {
    const advert = node.getComponent(ActivityAdComponent);
    if (advert) Object.assign(advert, { viewName: _commonViewMap[type] ?? null, nID: id });
    const page = node.getComponent(CentrePage<PageReply>);
    if (!page) return;
    Object.assign(page, { actType: type, actID: id, listed: this._listJsonData.filter(row => row.type === type) });
    if (reply) page.fill(reply);
  }
}

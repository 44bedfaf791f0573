/*
 * Runs the event's window: it loads a tab's page when the tab is first chosen, keeps the latest
 * reply for each tab, and hands the reply to the page once both are there. Replies and loaded
 * pages can come in either order, so both paths go through `refreshUI`, which does nothing while
 * the page is absent. Claims and draws come in as global events and go out through `play`, which
 * then asks for fresh pages. The replies also set the red dots.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews } from '@game/client/util/shorthands';
import { QTLRewardState } from '@game/common/data/activity247';
import {
  buildProto,
  CmdCode,
  type NoviceChargeTaskPage,
  type NoviceQiTianLePageInfoResp,
  type NoviceWelfarePageInfoResp,
} from '@game/common/proto';
import { bind, bindAll, events, Node, Sprite, SpriteFrame } from '@game/engine';
import { hasCardIn } from './days';
import { XinShouChongZhiTask } from './XinShouChongZhiTask';
import { XinShouFuLiScript } from './XinShouFuLiScript';
import { XinShouQiTianLeScript } from './XinShouQiTianLeScript';
import { XSFLRewardState, XSHDEvent, XSHDRedType, XSHDType, XSHDView } from './XSHDDefine';

const { XIN_SHOU_FU_LI: WELFARE, XIN_SHOU_QI_TIAN_LE: CARDS, LEIJICONGZHI: CHARGE } = XSHDType;
/**
 * Indexed by the values of `XSHDType`, as are `ChildrenPath` and `spr_frame_list`. The orders must
 * agree: index 1 is the card page in each.
 */
const PAGE_COMMANDS = [CmdCode.NOVICE_WELFARE_PAGE, CmdCode.NOVICE_QI_TIAN_LE_PAGE, CmdCode.NOVICE_CHARGE_TASK_PAGE];

const isClaimable = ({ status }: { status: number }) => status === XSFLRewardState.CANGET;
const setDot = (key: string, isOn: boolean) => RedPointManager.setNodeVisibleByKey(key, isOn);

/** The novice event. It talks to the server for its pages, and keeps all of the event's red dots. */
export class XSHDMainView extends WebsocketComponent {
  tag_list = bind(TagList);
  content = bind(Node);
  spr_bg = bind(Sprite);
  /** The ground of each tab. */
  spr_frame_list = bindAll(SpriteFrame);

  private curIndex: number = WELFARE;
  /**
   * By tab. A gap means that the page hasn't loaded yet, which `switchTag` and `refreshUI` test
   * for.
   */
  private readonly actNodeList: (Node | undefined)[] = [];
  private xsflData?: NoviceWelfarePageInfoResp;
  private xsqtlData?: NoviceQiTianLePageInfoResp;
  private leijichongzhi?: NoviceChargeTaskPage;

  override onLoad(): void {
    // The handlers go in before the tag list is set up, so that the reply to a request made by
    // `switchTag` finds its listener.
    this.initListen();
    this.initEvent();
    this.tag_list.setTagSelectEvent((_tag, index) => this.switchTag(index), this.curIndex);
  }

  override onDestroy(): void {
    this.checkHallIconRed();
    GameUtil.setPopViewListUnLock();
  }

  clickClose(): void {
    closeViews(XSHDView.MainView);
  }

  private initListen(): void {
    this.listen(CmdCode.NOVICE_WELFARE_PAGE, buildProto.NoviceWelfarePageInfoResp, page => {
      this.xsflData = page;
      this.refreshUI(WELFARE);
      this.checkXSFLRedPoint(page);
    });
    this.listen(CmdCode.NOVICE_QI_TIAN_LE_PAGE, buildProto.NoviceQiTianLePageInfoResp, page => {
      this.xsqtlData = page;
      this.refreshUI(CARDS);
      this.checkXSQTLRedPoint(page);
    });
    this.listen(CmdCode.NOVICE_CHARGE_TASK_PAGE, buildProto.NoviceChargeTaskPage, page => {
      this.leijichongzhi = page;
      this.refreshUI(CHARGE);
    });
  }

  private initEvent(): void {
    events.on(XSHDEvent.REQ_XINSHOUFULI_TASK, this.reqTaskReward, this);
    events.on(XSHDEvent.REQ_XINSHOUFULI_JIFEN, this.reqJiFenReward, this);
    events.on(XSHDEvent.REQ_XINSHOUQITIANLE_MAIN, this.reqQiTianLeMain, this);
    events.on(XSHDEvent.REQ_XINSHOUQITIANLE_CHOUJIANG, this.reqChouJiang, this);
    events.on(XSHDEvent.REQ_XINSHOUQITIANLE_REWARD, this.reqQiTianLeReward, this);
  }

  /**
   * `curIndex` is set first because `showCurrentPage` and `askPage` read it. On a first visit the
   * page is still loading, so the other pages are hidden and the content stays empty until
   * `addNode` shows the new one. The data is asked for on every visit, even when an earlier reply
   * is at hand.
   */
  private switchTag(index: number): void {
    this.curIndex = index;
    if (!this.actNodeList[index]) void this.addNode(index);
    this.showCurrentPage();
    this.spr_bg.spriteFrame = this.spr_frame_list[index] ?? null;
    this.askPage();
  }

  private askPage(): void {
    this.sendLoginMsg(PAGE_COMMANDS[this.curIndex]);
  }

  /** By the time a page has loaded, the player may have left its tab, or have come back to it. */
  private async addNode(index: number): Promise<void> {
    const { name, path } = XSHDView.ChildrenPath[index];
    const page = await this.spawn(path, { parent: this.content, name, sameName: 'keep' });
    if (!page) {
      // A retry is offered only while the window lives, the player is still on this tab and no
      // other load has filled it. After a failure on a tab the player has left, the gap in
      // `actNodeList` makes the next visit load it again.
      const isMissing = this.isValid && index === this.curIndex && !this.actNodeList[index];
      if (isMissing) ResourceLoadUtil.offerRetry(() => void this.addNode(index));
      return;
    }
    this.actNodeList[index] = page;
    // The reply may have come during the load, when `refreshUI` had no page to give it to, so the
    // page is filled now.
    this.refreshUI(index);
    // Goes by the current tab and not by the loaded one: if page 1 arrives while the player is on
    // tab 2, it is hidden here.
    this.showCurrentPage();
  }

  private showCurrentPage(): void {
    for (const page of this.content.children) page.active = page === this.actNodeList[this.curIndex];
  }

  private refreshUI(index: number): void {
    const page = this.actNodeList[index];
    if (!page) return;
    if (index === WELFARE && this.xsflData) page.component(XinShouFuLiScript).setData(this.xsflData);
    if (index === CARDS && this.xsqtlData) page.component(XinShouQiTianLeScript).setData(this.xsqtlData);
    if (index === CHARGE && this.leijichongzhi) {
      // Set here, the dot follows the charge reply only once the charge page exists. The welfare
      // reply sets the same dot from `rpCharge`, so the later of the two wins.
      setDot(XSHDRedType.XIN_SHOU_CHONG_ZHI, this.leijichongzhi.taskItem.some(isClaimable));
      page.component(XinShouChongZhiTask).setData(this.leijichongzhi);
    }
  }

  private reqTaskReward({ taskid: taskId, day }: { taskid: number; day: number }): void {
    const [reply, body] = [buildProto.NoviceWelfareReceiveTaskAwardResp, buildProto.NoviceWelfareReceiveTaskAwardReq];
    this.play(WELFARE, request(CmdCode.NOVICE_WELFARE_RECEIVE_TASK_AWARD, reply, body, { taskId, day }));
  }

  private reqJiFenReward(stepVal: number): void {
    const [reply, body] = [buildProto.NoviceWelfarePointsRewardResp, buildProto.NoviceWelfarePointsRewardReq];
    this.play(WELFARE, request(CmdCode.NOVICE_WELFARE_RECEIVE_POINTS_AWARD, reply, body, { stepVal }));
  }

  private reqQiTianLeMain(): void {
    // Names the card page outright, since the event can come whatever `curIndex` is.
    this.sendLoginMsg(PAGE_COMMANDS[CARDS]);
  }

  private reqChouJiang(card: { day: number; type: number }): void {
    const [reply, body] = [buildProto.NoviceQiTianLeDoDrawResp, buildProto.NoviceQiTianLeDoDrawReq];
    this.play(CARDS, request(CmdCode.NOVICE_QI_TIAN_LE_DRAW, reply, body, card));
  }

  private reqQiTianLeReward(day: number): void {
    const [reply, body] = [buildProto.NoviceQiTianLeReceiveRewardResp, buildProto.NoviceQiTianLeReceiveRewardReq];
    this.play(CARDS, request(CmdCode.NOVICE_QI_TIAN_LE_RECEIVE_AWARD, reply, body, { day }));
  }

  /**
   * Plays one claim or draw, then asks for the pages it may have changed. The set drops a repeat:
   * a turn on the welfare tab asks for one page, a turn on the card tab for two.
   */
  private play<Reply>(tab: number, turn: Request<Reply>): void {
    // Only the welfare page tells the dots of the tabs.
    const pages = new Set([PAGE_COMMANDS[tab], PAGE_COMMANDS[WELFARE]]);
    const refresh = () => pages.forEach(page => this.sendLoginMsg(page));
    void playTurn(this, turn, { present: GameUtil.GetReward, refresh });
  }

  private checkXSFLRedPoint({ rpWelfare, rpQiTianLe, rpCharge, tasks }: NoviceWelfarePageInfoResp): void {
    setDot(XSHDRedType.XIN_SHOU_FU_LI, rpWelfare === 1);
    setDot(XSHDRedType.XIN_SHOU_QI_TIAN_LE, rpQiTianLe === 1);
    setDot(XSHDRedType.XIN_SHOU_CHONG_ZHI, rpCharge === 1);
    // The keys count days from 1, so the first entry sets "xinshoufuli_day_1". A day lights if at
    // least one of its tasks can be claimed, and a day without tasks goes dark.
    tasks.forEach(({ taskList }, index) => setDot(`xinshoufuli_day_${index + 1}`, taskList.some(isClaimable)));
    // Comes last because it reads back the tab dots set above.
    this.checkHallIconRed();
  }

  private checkXSQTLRedPoint({ rewardInfoList }: NoviceQiTianLePageInfoResp): void {
    // A day lights while its draw is still open, with `hasDraw` at 0, or while it holds a card in
    // the CANGET state.
    rewardInfoList.forEach((day, index) =>
      setDot(`qitianle_day_${index + 1}`, day.hasDraw === 0 || hasCardIn(day, QTLRewardState.CANGET)),
    );
    this.checkHallIconRed();
  }

  /** The charge tasks don't light the icon. */
  private checkHallIconRed(): void {
    const { ACT_TYPE: type, XIN_SHOU_FU_LI, XIN_SHOU_QI_TIAN_LE } = XSHDRedType;
    // Reads the dots from the manager and not from a reply, so it works the same from either reply
    // handler and from `onDestroy`, where no reply is at hand.
    const rp = [XIN_SHOU_FU_LI, XIN_SHOU_QI_TIAN_LE].some(key => RedPointManager.getRedPointByKey(key));
    // The result is stored in the global data as well as shown on the icon, so the two must change
    // together.
    GameUtil.globalDataInfo.getActRedPoint().set(type, rp);
    lightActivityIcon(type, rp);
  }
}

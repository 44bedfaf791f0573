/*
 * Relays between the server and the pages of one activity. Pages emit request events, which become
 * commands here; replies go back as one shared event tagged with the page's index, or as events of
 * their own for fires and draws. Choosing a tab loads its page first and asks for the data
 * afterwards, so that the page can be there to take the reply. Actions run through playTurn with a
 * course that asks for fresh data, which brings the counts and the red dots up to date.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { type Course, playTurn } from '@game/client/util/Components/turn/playTurn';
import { request, type Request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { type Award, buildProto, CmdCode, type ErrorMsg } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { ActType, GuoQingView323 } from './GuoQingDefine323';

const { ActEvent, ActViewParam, MainView, RuleView, RedType, ACT_RED_TYPE } = GuoQingView323;
/**
 * Compared as a whole with the server's error text, so it has to match that wording exactly; any
 * other error leaves the hub open.
 */
const OVER_TEXT = '十一庆华诞 活动未开启或已结束';
/** The server may be a little behind the client's clock. */
const SECONDS_AFTER_END = 1;

/** The hub of the national-day celebration. It alone talks to the server; its pages know it by global events only. */
export class GuoQingMainView323 extends WebsocketComponent {
  cboxlist = bind(CheckBoxList);
  lb_time = bind(Label);
  content = bind(Node);
  /**
   * The tabs' dots. One active dot is enough to light the hall icon.
   */
  node_red_list = bindAll(Node);
  /** The blessing that floats up. */
  pre_zhufu = bind(Prefab);

  /** By page, as are the last replies. */
  private readonly actNodeList: Node[] = [];
  /**
   * The page that is wanted now. It is set before a load is awaited, so a load that ends late can
   * tell whether its tab is still the chosen one.
   */
  private curIndex: ActType = 0;
  /**
   * Empty until the main page's reply has come; the rule view gets whatever is here at the click.
   */
  private strRule = '';

  override onLoad(): void {
    events.on(ActEvent.REQ_GUOQING_DATA_323, this.reqActInfo, this);
    events.on(ActEvent.REQ_GUOQING_ZHUFU_323, this.reqZhuFu, this);
    events.on(ActEvent.REQ_HUADAN_FIRE_323, this.reqFire, this);
    events.on(ActEvent.REQ_RENWU_REWARD_323, this.reqTaskReward, this);
    events.on(ActEvent.REQ_XUNZHANG_DUOBAO_323, this.reqXunZhangDuoBao, this);
    events.on(ConstantVals.SERVER_ERROR, this.recvServerError, this);
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, this.activityEnd, this);

    this.listen(CmdCode.HUA_DAN_MAIN_PAGE, buildProto.HuaDanMainPageResp, ({ playRule, rpList, actTime }) => {
      this.strRule = playRule;
      this.refreshRedPoint(rpList);
      this.setLeftTime(actTime);
    });
    // The position in ActViewParam is the page's index and must equal its ActType value, because
    // each page drops replies that carry another index.
    ActViewParam.forEach(({ cmd, resp }, page) =>
      this.listen(cmd, resp, reply => events.emit(ActEvent.RECV_GUOQING_DATA_323, page, reply)),
    );
  }

  override start(): void {
    this.reqMainInfo();
    void this.switchTag(this.cboxlist.curIndex);
  }

  /**
   * switchTag runs up to its first await before it returns, so the click has reached the red-point
   * manager by the time the hall icon is worked out from the dots.
   */
  clickCheckBoxEvent(_event: ClickEvent, index: number): void {
    void this.switchTag(index);
    this.checkHallIconRed();
  }

  clickBtnClose(): void {
    PopLayerManger.closeView(MainView);
  }

  clickBtnRule(): void {
    open(RuleView, this.strRule);
  }

  /** Loads a page once, and asks for its data at every visit. */
  async switchTag(index: ActType): Promise<void> {
    this.curIndex = index;
    RedPointManager.emitRedFirstShowClick(RedType[index]);
    if (!this.actNodeList[index]) {
      const page = await this.spawn(ActViewParam[index].path, { parent: this.content, sameName: 'keep' });
      // Leaving a tab and coming back during a slow load makes two calls wait for the same page.
      // The one that finds no page of its own but one in the list ends here, as the other has
      // already shown it and asked for its data.
      const isMadeTwice = !page && this.actNodeList[index];
      if (!this.isValid || isMadeTwice) return;
      // A failed load stores nothing, so the next visit tries again. A retry is offered only for
      // the tab that is still chosen.
      if (page) this.actNodeList[index] = page;
      else if (index === this.curIndex) ResourceLoadUtil.offerRetry(() => void this.switchTag(index));
    }
    // Another tab may have been chosen meanwhile.
    this.actNodeList.forEach((page, at) => (page.active = at === this.curIndex));
    this.reqActInfo(index);
  }

  /**
   * Flags go by page, and only 1 means on. A page beyond the end of the list keeps its dot as it
   * is: [1, 0] lights dot 0, puts out dot 1 and touches no other.
   */
  refreshRedPoint(flags: readonly number[]): void {
    RedType.forEach((key, page) => page in flags && RedPointManager.setNodeVisibleByKey(key, flags[page] === 1));
    this.checkHallIconRed();
  }

  /** A tab's dot is also on until the tab has been opened once. */
  checkHallIconRed(): void {
    const isOn = this.node_red_list.some(({ active }) => active);
    GameUtil.globalDataInfo.getActRedPoint().set(ACT_RED_TYPE, isOn);
    lightActivityIcon(ACT_RED_TYPE, isOn);
  }

  setLeftTime(text: string): void {
    this.lb_time.string = GameUtil.addStrSpace(`活动时间:${text}${' '.repeat(7)}`);
  }

  private reqMainInfo(): void {
    this.sendLoginMsg(CmdCode.HUA_DAN_MAIN_PAGE);
  }

  /**
   * Sends the command alone; the reply comes in through the listener that onLoad set up for this
   * page.
   */
  private reqActInfo(page: ActType): void {
    this.sendLoginMsg(ActViewParam[page].cmd);
  }

  /**
   * The region's id counts from 1. The reply is typed as a code and a message, so the new numbers
   * have to come from the refresh.
   */
  private reqZhuFu(areaId: number, wishCount: number): void {
    const type = buildProto.HuaDanHuanQingWishReq;
    const bless = request(CmdCode.HUA_DAN_HUAN_QING_WISH, buildProto.CodeAndMessageResp, type, { areaId, wishCount });
    this.play(bless, {
      show: () => this.addZhuFuTips(),
      refresh: () => this.refreshPage(ActType.JU_GUO_HUAN_QING),
    });
  }

  /**
   * This reply holds its awards in fwAwards, so awardsOf has to pick them out.
   */
  private reqFire(fwType: number, useCount: number): void {
    const type = buildProto.HuaDanHuaDanFireReq;
    const body = { fwType, useCount };
    const fire = request(CmdCode.HUA_DAN_HUA_DAN_FIRE, buildProto.HuaDanHuaDanFireResp, type, body, {
      awardsOf: ({ fwAwards }) => fwAwards,
    });
    this.play(fire, {
      show: reply => events.emit(ActEvent.RECV_HUADAN_FIRE_323, reply),
      present: this.leaveToPage,
      refresh: () => this.refreshPage(ActType.GONG_QING_HUA_DAN),
    });
  }

  private reqTaskReward(taskId: number): void {
    const type = buildProto.HuaDanTaskAwardReq;
    this.play(request(CmdCode.HUA_DAN_TASK_AWARD, buildProto.HuaDanTaskAwardResp, type, { taskId }), {
      refresh: () => this.refreshPage(ActType.GUO_QING_REN_WU),
    });
  }

  /**
   * Fresh page data could list a prize before the wheel has stopped on it, so an answered draw
   * asks for the main info alone. Without an answer there is no spin to wait for, and the page is
   * refreshed at once.
   */
  private reqXunZhangDuoBao(times: number): void {
    const type = buildProto.HuaDanDuoBaoReq;
    this.play(request(CmdCode.HUA_DAN_DUO_BAO_AWARD, buildProto.HuaDanDuoBaoResp, type, { times }), {
      show: reply => events.emit(ActEvent.RECV_XUNZHANG_DUOBAO_323, reply),
      present: this.leaveToPage,
      // The page asks for itself when its wheel has stopped.
      refresh: wasAnswered => (wasAnswered ? this.reqMainInfo() : this.refreshPage(ActType.XUN_ZHANG_DUO_BAO)),
    });
  }

  /**
   * NoInfer lets the request alone decide the reply's type, so the course's callbacks are checked
   * against it and cannot widen it.
   */
  private play<Reply>(turn: Request<Reply>, course: Course<NoInfer<Reply>>): void {
    void playTurn(this, turn, course);
  }

  /** A page hands out these awards itself, after its show. If the hub has closed, its pages have gone, too. */
  private readonly leaveToPage = (awards: readonly Award[]): void => {
    if (!this.isValid) GameUtil.showAward(awards);
  };

  /**
   * The dots come with the main info and not with the page's data, so both are asked for.
   */
  private refreshPage(page: ActType): void {
    this.reqActInfo(page);
    this.reqMainInfo();
  }

  private addZhuFuTips(): void {
    this.node.addChild(this.pre_zhufu.instantiate());
  }

  private recvServerError({ msg }: ErrorMsg): void {
    if (msg === OVER_TEXT) this.clickBtnClose();
  }

  /**
   * When this activity's timer runs out, the chosen page's data is asked for once more. If the
   * server answers that the activity is over, recvServerError closes the hub.
   */
  private activityEnd(type: number): void {
    if (type === ACT_RED_TYPE) this.scheduleOnce(() => this.reqActInfo(this.curIndex), SECONDS_AFTER_END);
  }
}

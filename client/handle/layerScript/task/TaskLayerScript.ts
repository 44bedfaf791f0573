/*
 * Runs the day's task view: it asks for the pages, draws tasks, boxes and points, and sends
 * claims. TaskItemScript and TaskBoxScript report clicks by event, and the handlers here turn them
 * into requests. A paid task leads to a new query, so the screen follows the server's page and not
 * a local guess. _indexResp holds the latest page for the list's rows, while claims and isPageDue
 * hold back repeated claims of the same task.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import {
  buildProto,
  CmdCode,
  type HallTaskBox,
  type HallTaskMainResp,
  type HallTaskPageResp,
} from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  clock,
  events,
  Label,
  List,
  Node,
  type Point,
  Prefab,
  ProgressBar,
  SpriteFrame,
} from '@game/engine';
import { barFill, _boxInterval } from './barFill';
import { sendGetActivityAward } from './boxClaims';
import { TaskBoxScript } from './TaskBoxScript';
import { TaskItemScript } from './TaskItemScript';

const TASK_GUIDE = 10401;
/** By the number of boxes: which of the five pictures they take. */
const _awardBoxSpriteIndexMap = [[], [0], [0, 4], [0, 3, 4], [0, 2, 3, 4], [0, 1, 2, 3, 4]];
/**
 * _awardBoxSpriteIndexMap ends at this count, so a longer actList is cut to it.
 */
const _maxBoxCount = 5;
const _moveTime = 0.5;
/**
 * How long a claim without an answer blocks the next one for the same task.
 */
const CLAIM_REST_MS = 1000;

/** The day's tasks, whose points open the boxes along a bar. The week's are on its second tab. */
export class TaskLayerScript extends WebsocketComponent {
  p_tagList = bind(TagList);
  p_viewNode = bindAll(Node);
  p_redPointAry = bindAll(Node);
  p_scrollView = bind(List);
  p_awardBoxParentNode = bind(Node);
  p_awardBoxPre = bind(Prefab);
  p_awardBoxSpriteFrameAry = bindAll(SpriteFrame);
  p_awardBoxGraySpriteFrameAry = bindAll(SpriteFrame);
  p_awardBoxProgress = bind(ProgressBar);
  p_currentScore = bind(Label);
  p_activeAryNode = bindAll(Node);
  p_awardLightPre = bind(Prefab);
  p_activityArrowAnim = bind(Animation);
  /** Lies over the whole view while a box shows what it holds. */
  touchCatcher = bind(Node);

  private _indexResp?: HallTaskPageResp;
  /** When the tasks were claimed that the page still shows as claimable. */
  private readonly claims = new Map<number, number>();
  /** One has been paid, and the page that says so is on its way. */
  private isPageDue = false;

  override onLoad(): void {
    this.listen(CmdCode.HALL_TASK_PAGE, buildProto.HallTaskPageResp, this.reciveHallTaskPage);
    this.listen(CmdCode.HALL_TASK_TASK_AWARD, buildProto.HallTaskAwardResp, this.reciveHallTaskTaskAward);
    this.listen(CmdCode.HALL_TASK_MAIN_PAGE, buildProto.HallTaskMainResp, this.reciveMain);
    // Sent after the listeners above are in place, so that the replies find them.
    this.sendQueryMainData();
    events.on(ConstantVals.TASKGETTASKAWARD, this.sendGetTaskAward, this);
    events.on(ConstantVals.TASKBOXSHINE, this.notifyReqBoxAward, this);
    events.on(ConstantVals.TASKSHOWHIDEAWARDTIPS, this.notifyTaskShowAwardTips, this);
    // The event reaches the boxes, which close their tips, and notifyTaskShowAwardTips, which
    // takes the catcher away again.
    this.touchCatcher.on('touchStart', () => events.emit(ConstantVals.TASKSHOWHIDEAWARDTIPS, false), this);
    this.p_tagList.setTagSelectEvent((_, tab) => this.p_viewNode.forEach((page, i) => (page.active = i === tab)));
  }

  override start(): void {
    if (!GameUtil.globalDataInfo.bNewPlayerGuide) LoginManger.onDealModuleGuide(TASK_GUIDE);
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  renderEvent(row: Node, index: number): void {
    const task = this._indexResp?.taskList[index];
    if (task) row.component(TaskItemScript).refreshInfo(task);
  }

  private sendQueryMainData(): void {
    ask(CmdCode.HALL_TASK_PAGE, CmdCode.HALL_TASK_MAIN_PAGE);
  }

  private reciveHallTaskPage(page: HallTaskPageResp): void {
    const boxes = page.actList.slice(0, _maxBoxCount);
    // renderEvent reads its tasks from here, so the new page must be stored before numItems is set
    // below.
    this._indexResp = page;
    this.isPageDue = false;
    // A task that is no longer claimable needs no guard. One that still is keeps its claim time,
    // so a page from before the payment does not reopen it at once.
    for (const { taskId, status } of page.taskList) if (status !== GameTaskCommonState.KLJ) this.claims.delete(taskId);
    this.createProgressAwardBox(boxes);
    this.p_scrollView.numItems = page.taskList.length;
    this.setCurrentActivityScore(page.userActivity, boxes);
    for (const node of this.p_activeAryNode) node.active = true;
  }

  private reciveMain({ dayTaskRp, weekTaskRp }: HallTaskMainResp): void {
    [dayTaskRp, weekTaskRp].forEach((flag, tab) => (this.p_redPointAry[tab].active = flag !== 0));
    RedPointManager.setNodeVisibleByKey('TASK', dayTaskRp !== 0 || weekTaskRp !== 0);
  }

  private reciveHallTaskTaskAward(): void {
    // Cleared by the next page. Until then a claimed task stays blocked, however long the page
    // takes.
    this.isPageDue = true;
    this.sendQueryMainData();
    ask(CmdCode.HALL_TASK_WEEK_PAGE);
  }

  private createProgressAwardBox(boxes: readonly HallTaskBox[]): void {
    const parent = this.p_awardBoxParentNode;
    boxes.forEach((box, index) => {
      // Boxes from an earlier page are reused by position, so a refresh adds nodes just where
      // there are none yet.
      const node = parent.children[index] ?? parent.addChild(this.p_awardBoxPre.instantiate());
      // With three boxes the entry is [0, 3, 4], so the second box takes picture 3 from both the
      // coloured and the grey set.
      const picture = _awardBoxSpriteIndexMap[boxes.length][index];
      node.setPosition(_boxInterval * (index + 1), 0);
      node
        .component(TaskBoxScript)
        .refresh(box, this.p_awardBoxSpriteFrameAry[picture], this.p_awardBoxGraySpriteFrameAry[picture]);
    });
  }

  private setCurrentActivityScore(points: number, boxes: readonly HallTaskBox[]): void {
    const { width } = this.p_awardBoxProgress.node;
    this.p_currentScore.string = `${points}`;
    // barFill's length is divided by the width to give the fraction that progress takes: a length
    // of 120 on a width of 480 is 0.25.
    this.p_awardBoxProgress.progress =
      barFill(
        points,
        boxes.map(({ activity }) => activity),
        width,
      ) / width;
  }

  private sendGetTaskAward(taskId: number): void {
    // A task without a recorded claim counts as claimed Infinity ago. It passes both limits below,
    // since Infinity is not less than Infinity.
    const sinceClaim = clock.elapsed() - (this.claims.get(taskId) ?? -Infinity);
    // After a claim at 5000, a tap at 5600 is ignored and one at 6200 is sent again, which covers
    // a lost reply. While a page is due the limit is Infinity, so claimed tasks wait for it and
    // others can still be claimed.
    if (sinceClaim < (this.isPageDue ? Infinity : CLAIM_REST_MS)) return;
    this.claims.set(taskId, clock.elapsed());
    const row = this.p_scrollView.getItemByListId(
      this._indexResp?.taskList.findIndex(it => it.taskId === taskId) ?? -1,
    );
    // The light flies without waiting for the server. If the list has no row for the task, it
    // starts from the view's own node.
    void this.createAwardLight((row?.component(TaskItemScript).awardLab.node ?? this.node).worldPosition);
    this.sendLoginMsg(CmdCode.HALL_TASK_TASK_AWARD, buildProto.HallTaskAwardReq, { taskId });
  }

  private async createAwardLight(from: Point): Promise<void> {
    const light = this.node.addChild(this.p_awardLightPre.instantiate());
    // The light is a child of this node, so its start and its target are both converted from world
    // positions into this node's space.
    light.position = this.node.fromWorld(from);
    await light.perform(act.jumpTo(_moveTime, this.node.fromWorld(this.p_currentScore.node.worldPosition), 50, 1));
    light.destroy();
    this.p_activityArrowAnim.play(0);
  }

  private notifyReqBoxAward(activity: number): void {
    // The callback asks for the pages again, as the box's new state is drawn from there.
    sendGetActivityAward(this, { activity }, () => this.sendQueryMainData());
  }

  private notifyTaskShowAwardTips(isShown: boolean): void {
    // A true comes from a clicked box, a false from the catcher itself.
    this.touchCatcher.active = isShown;
  }
}

import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ClaimResult, NO_TASK, TaskType } from '@game/common/data/roomTasks';
import { buildProto, CmdCode, type GameTask2AwardResp, type GameTask2Item } from '@game/common/proto';
import type { GameTask2ProcessResp } from '@game/common/proto';
import { events } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import { flyAward } from './flyAward';
import { taskGuide } from './taskGuide';
import { TaskNews, TaskPanel } from './TaskPanel';

const CLAIM_REST_SECONDS = 1;

const chain = () => GuideGlobalData.ins._gameTaskInfoResp;
const taskOf = (id?: number) => chain()?.taskList.find(({ taskId }) => taskId === id);
/** After a lost answer to a claim, the count is still that of the task before. */
const doneOf = (id?: number) => (id === chain()?.currTaskId && chain()?.currDoneCount) || 0;

/** Leads a newcomer through the room's tasks, which the server counts: shows each, claims it and takes the next. */
export class TaskChain {
  _hasTask = false;

  private readonly panel: TaskPanel;
  private _bSendGetTaskAward = false;
  /** The claimed task is sliding out, and the next one has to wait. */
  private isLeaving = false;
  /** In a new seat, also after a lost line, the guide may have to be taken up again. */
  private isSeatNew = true;

  constructor(private readonly layer: GameButtonLayer) {
    this.panel = new TaskPanel(layer);
  }

  load(): void {
    const { layer } = this;
    layer.hear(ConstantVals.UPDATEGAMETASKINFO, ({ taskID, doneCount }) => this.updateGameTaskInfo(taskID, doneCount));
    layer.hear(ConstantVals.GAMETASKARCHIVE, () => this.claim());
    layer.listen(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, resp => this.gameTaskProMsg(resp));
    for (const command of [CmdCode.GAME_TASK_AWARD, CmdCode.NEWBIE2_GAME_AWARD]) {
      layer.listen(command, buildProto.GameTask2AwardResp, resp => this.gameTaskAwardResp(resp));
    }
    layer.hear(ConstantVals.LOGINGAMESCUESS, () => (this.isSeatNew = true));
    layer.whenDestroyed(() => (GuideGlobalData.ins.bGetGameTask = false));
  }

  start(): void {
    this.layer.gameTaskNode.active = GameUtil.checkGameRoomTypeGuide();
    if (!this.layer.gameTaskNode.active) return;
    this.onGetGameTaskInfo();
    // On a slow line the room is up before the chain has come.
    this.layer.listen(CmdCode.NEWBIE2_GAME_TASK_INFO, null, () => {
      this.onGetGameTaskInfo();
      this.resumeGuide();
    });
    // A guide that ends early leaves the task that it would have begun.
    this.layer.hear(ConstantVals.NEWPLAYERGUIDEOVER, () => this.isLeaving || this.onGetGameTaskInfo());
  }

  claim(): void {
    if (this._bSendGetTaskAward) return;
    this._bSendGetTaskAward = true;
    this.layer.sendGameMsg(CmdCode.NEWBIE2_GAME_AWARD);
    this.layer.scheduleOnce(() => (this._bSendGetTaskAward = false), CLAIM_REST_SECONDS);
  }

  /** Draws the eye to the task that is under way. */
  remind(): void {
    if (this._hasTask) this.panel.announce(TaskNews.newTask);
  }

  private onGetGameTaskInfo(): void {
    const taskId = chain()?.currTaskId ?? NO_TASK;
    this._hasTask = taskId !== NO_TASK;
    if (!this._hasTask) return;
    this.layer.roomPlay.makeWay();
    if (taskGuide.isMainList()) {
      if (taskGuide.hasStep() && taskGuide.isOn()) return;
      GameUtil.reqGameTaskBegin(taskId);
    }
    this.updateGameTaskInfo(taskId);
  }

  private updateGameTaskInfo(taskId?: number, doneCount = doneOf(taskId)): void {
    const task = taskOf(taskId);
    // A step of the guide names its task, which the player may have claimed before that step.
    if (!task || GuideGlobalData.ins.hasClaimed(task.taskId)) return;
    const isComplete = doneCount >= task.targetCount;
    const hasChanged = this.panel.onSetGameTaskStatus(isComplete);
    if (isComplete) taskGuide.claimable();
    if (isComplete && hasChanged && !taskGuide.hasStep()) this.panel.announce(TaskNews.complete);
    this.panel.fill(task, Math.min(doneCount, task.targetCount));
    this.panel.slideIn();
  }

  private gameTaskProMsg({ taskId, doneCount }: GameTask2ProcessResp): void {
    const tasks = chain();
    if (!tasks) return;
    tasks.currTaskId = taskId;
    tasks.currDoneCount = doneCount;
    this.resumeGuide();
    if (taskId === NO_TASK) return this.end();
    if (!this.isLeaving) this.updateGameTaskInfo(taskId);
    if (doneCount >= (taskOf(taskId)?.targetCount ?? Infinity)) taskGuide.targetReached(taskId);
  }

  private resumeGuide(): void {
    if (this.isSeatNew) taskGuide.resume();
    this.isSeatNew = false;
  }

  /** Takes the last task away when the answer to its claim has been lost. */
  private end(): void {
    if (this._hasTask) void this.leave(() => this.showNext(NO_TASK));
    this._hasTask = false;
  }

  private gameTaskAwardResp({ errCode, taskId, nextTaskId }: GameTask2AwardResp): void {
    // The answer to a second press may come when the guide's layer shows the next step already.
    if (taskGuide.isMainList() && taskGuide.isAtClaim()) events.emit(ConstantVals.HIDEGUIDELAYER);
    this._hasTask = nextTaskId !== NO_TASK;
    const task = taskOf(taskId);
    if (errCode === ClaimResult.granted) {
      this.grant(task, nextTaskId);
      void this.leave(() => (taskGuide.isMainList() ? this.beginAfter(task) : this.showNext(nextTaskId)));
    } else if (errCode === ClaimResult.lapsed && taskGuide.isOn()) {
      void this.leave(() => this.beginAfter(task));
    } else if (errCode === ClaimResult.lapsed && task) {
      this.begin(task);
    }
  }

  private grant(task: GameTask2Item | undefined, nextTaskId: number): void {
    Object.assign(chain() ?? {}, { currTaskId: nextTaskId, currDoneCount: 0 });
    if (!task) return;
    BackpackManager.addBackPackCountAndRefresh(task.awardId, task.awardCount);
    flyAward(this.layer, { id: task.awardId, count: task.awardCount });
  }

  private async leave(goOn: () => void): Promise<void> {
    this.isLeaving = true;
    this.panel.onSetGameTaskStatus(false);
    await this.panel.slideOut();
    this.isLeaving = false;
    events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
    goOn();
  }

  private showNext(taskId: number): void {
    if (taskId === NO_TASK) return events.emit(ConstantVals.NEWPLAYERGUIDEOVER);
    this.panel.announce(TaskNews.newTask);
    this.updateGameTaskInfo(taskId);
  }

  /** Under the main-list guide the server counts a task only once the client has begun it. */
  private beginAfter(claimed?: GameTask2Item): void {
    if (!taskGuide.startsTasks()) {
      const tasks = chain()?.taskList ?? [];
      const next = claimed && tasks[tasks.indexOf(claimed) + 1];
      if (!next) return this.showNext(NO_TASK);
      this.panel.announce(TaskNews.newTask);
      this.begin(next);
    }
    taskGuide.onDealGuide();
  }

  private begin({ taskId: currTaskId, type }: GameTask2Item): void {
    const currDoneCount = type === TaskType.level ? GameUtil.userInfo.level : 0;
    Object.assign(chain() ?? {}, { currTaskId, currDoneCount });
    GameUtil.reqGameTaskBegin(currTaskId);
    this.updateGameTaskInfo(currTaskId);
  }
}

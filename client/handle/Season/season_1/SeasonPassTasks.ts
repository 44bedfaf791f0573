import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ask } from '@game/client/util/shorthands';
import {
  buildProto,
  CmdCode,
  type SeasonTaskInfo,
  type SeasonZhanLingMainPage,
  type SeasonZhanLingTask,
  type SeasonZhanLingTaskInfoResp,
} from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node } from '@game/engine';
import { SeasonChallengeTaskState, SeasonOneActEnum, SeasonOneEvent } from './SeasonOneData';
import { SeasonTaskRow } from './SeasonTaskRow';
import { goTo } from './taskTexts';

/** The tasks that raise the season's pass, of the day or of the week: a part of its page, and a pop-up. */
export class SeasonPassTasks extends WebsocketComponent {
  /** A tab for each type. */
  options = bind(TagList);
  taskList = bind(List);
  /** With the dots "rp_day" and "rp_week". */
  rpNode = bind(Node);
  /** With the children "vip" and "notvip". */
  vipNode = bind(Node);
  vipExp = bind(Label);
  /** Shown in place of all that while there are no tasks, as when the pass has its last level. */
  noTasks = bind(Node);

  /** 1 the day's, 2 the week's. */
  protected type = 1;
  private tasks: readonly SeasonZhanLingTask[] = [];

  set VipNode(isVip: boolean) {
    showOnly(this.vipNode, isVip ? 'vip' : 'notvip');
  }

  set VipExp(percent: number) {
    this.vipExp.string = `${Math.abs(percent)}%`;
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHANLING_TASK_INFO, buildProto.SeasonZhanLingTaskInfoResp, this.initTaskView);
    this.listen(CmdCode.SEASON_ZHANLING_MAIN_PAGE, buildProto.SeasonZhanLingMainPage, this.initTaskRedPoint);
  }

  /** The day's tasks come first whenever the pass is shown. */
  override onEnable(): void {
    this.options.setTagSelectEvent((_tag, index) => this.requestZhanlingTaskInfo(index + 1), 0);
  }

  requestZhanlingTaskInfo(type = this.type): void {
    this.type = type;
    this.sendLoginMsg(CmdCode.SEASON_ZHANLING_TASK_INFO, buildProto.SeasonZhanLingTaskInfoReq, { type });
  }

  clickTaskCb({ target }: ClickEvent): void {
    const task = this.tasks[this.taskList.indexOf(target)]?.task;
    if (task?.status === SeasonChallengeTaskState.GET) this.requestTaskAward(task.taskId);
    else if (task?.status === SeasonChallengeTaskState.UN_GET) this.leaveFor(task);
  }

  clickBeToVipCb(): void {
    events.emit(SeasonOneEvent.CHANGE_ACT_PAGE, SeasonOneActEnum.SEASON_GIFT);
  }

  listCall(row: Node, index: number): void {
    const { exp, name, times, loop, task } = this.tasks[index];
    const script = row.component(SeasonTaskRow);
    if (task) script.show(name, exp, task);
    if (script.task_times) script.task_times.string = `可完成 ${times}/${Math.max(1, loop)} 次`;
  }

  protected refresh(): void {
    this.requestZhanlingTaskInfo();
    ask(CmdCode.SEASON_ZHANLING_MAIN_PAGE);
  }

  protected leaveFor(task: SeasonTaskInfo): void {
    goTo(task);
  }

  /**
   * The pass looks for a new level whenever awards have been shown. These tasks have none to show, so it is told here.
   */
  private onClaimed(): void {
    events.emit(ConstantVals.AWARD_SHOW_FINSHED);
    this.refresh();
    ask(CmdCode.SEASON_ZHANLING_AWARD_PAGE);
    events.emit(SeasonOneEvent.UPDATE_ASSETS);
  }

  private requestTaskAward(taskId: number): void {
    void playTurn(
      this,
      request(
        CmdCode.SEASON_ZHANLING_TASK_AWARD,
        buildProto.SeasonZhanLingTaskAwardResp,
        buildProto.SeasonZhanLingTaskAwardReq,
        { taskId },
      ),
      {
        refresh: () => this.onClaimed(),
      },
    );
  }

  private initTaskView({ vipEnhance, tasks }: SeasonZhanLingTaskInfoResp): void {
    this.VipExp = vipEnhance;
    this.VipNode = vipEnhance >= 0;
    this.vipNode.active = this.vipExp.node.active = tasks.length > 0;
    this.noTasks.active = tasks.length === 0;
    this.tasks = tasks;
    this.taskList.numItems = tasks.length;
  }

  /** 1 stands for the day's tasks, 2 for the week's, 3 for both. */
  private initTaskRedPoint({ taskRp }: SeasonZhanLingMainPage): void {
    ['rp_day', 'rp_week'].forEach((dot, bit) => (this.rpNode.get(dot).active = Boolean(taskRp & (1 << bit))));
  }
}

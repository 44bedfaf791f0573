/*
 * Lists the tasks that pay for shots, with the welfare award beside them, and lets the player
 * claim both. The first data comes with the popup and later data with the `TASK_VIEW` event, and
 * both are drawn by `initView`. A claim runs through `playTurn`, which then has the page asked
 * for, and the new state returns by that event.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node } from '@game/engine';
import { Act344Config, type CritTasks, taskAward } from './Activity344Data';

/**
 * Only CLOSE is compared in `clickBtnCb`; another code claims the welfare award.
 */
export const TaskButton = { CLOSE: '1', WELFARE: '2' };

/**
 * Any other state shows "get".
 */
const CLAIMED = 1;

/** Where the crit gifts' shots come from. The main view beneath asks for the page, and passes on what changes here. */
export class Activity344Task extends WebsocketComponent {
  taskList = bind(List);
  welfAward = bind(AwardIconComponent);
  /** Shows "get" or "already". */
  welfState = bind(Node);

  /**
   * Unset until the first `initView`, which `onLoad` puts off by a tick.
   */
  private _data!: CritTasks;

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, Act344Config.SubView.TASK);
    events.on(Act344Config.Event.TASK_VIEW, this.initView, this);
    this.scheduleOnce(() => this.initView(data), 0);
  }

  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    if (code === TaskButton.CLOSE) return PopDataLayer.of(this).close();
    const { welfAward } = this._data;
    // The award is taken from the page at the click, and a page without one gives an empty list.
    const awardsOf = () => (welfAward ? [welfAward] : []);
    this.claim(request(CmdCode.XING_YUN_BBB_WELFARE, buildProto.XingYunBbbWelfareResp, null, undefined, { awardsOf }));
  }

  clickTaskCb(_event: unknown, index: string): void {
    const { task } = this._data.task[Number(index)];
    if (!task) return;
    const { taskId, status, roomId } = task;
    // A task in neither of these two states ignores the click.
    if (status === GameTaskCommonState.KLJ) this.claim(taskAward(taskId));
    else if (status === GameTaskCommonState.WWC) GameUtil.gotoRoom(roomId);
  }

  listCall(row: Node, index: number): void {
    const { task, doneCount, maxCount } = this._data.task[index];
    if (!task) return;
    const { StateBtn } = row.component(newTaskItem).initTaskItem(task);
    // The row's place travels as text, and `clickTaskCb` turns it back into a number.
    GameUtil.setButtonClickEvent<Activity344Task>(StateBtn, this, 'clickTaskCb', `${index}`);
    row.get('desc', Label).string = `已完成${doneCount}/${maxCount}次`;
  }

  private initView(tasks: CritTasks): void {
    this._data = tasks;
    // Rows read `_data` while they are drawn, so it has to be set before their number.
    this.taskList.numItems = tasks.task.length;
    if (tasks.welfAward) this.welfAward.setIcon(tasks.welfAward.id, tasks.welfAward.count);
    showOnly(this.welfState, tasks.welfState === CLAIMED ? 'already' : 'get');
  }

  private claim(claim: Request): void {
    void playTurn(this, claim, { refresh: () => this.sendLoginMsg(CmdCode.XING_YUN_BBB_PAGE) });
  }
}

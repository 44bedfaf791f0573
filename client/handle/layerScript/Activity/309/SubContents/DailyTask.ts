/*
 * Lists the day's tasks and claims their rewards, one by one or all at once. The shared record
 * feeds the list through a watcher, and an answered claim writes the changed tasks back to it.
 * Each row gets its task and a callback that claims by id.
 */
import { request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { ALL_TASKS } from '@game/common/data/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { DF2020SubContent } from '../DF2020ConstantVals';
import { DF2020SharedData, type FestivalTask } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { DailyTaskRow } from './DailyTaskRow';
import { FestivalPage } from './FestivalPage';

/** The event's tasks, which start afresh every day. */
export class DailyTask extends FestivalPage {
  itemList = bind(List);

  protected page = DF2020SubContent.DailyTask;

  /** In the order in which they are shown. */
  private data: FestivalTask[] = [];

  override onLoad(): void {
    DF2020SharedData.watch('dailyTaskDatas', tasks => this.showTasks(tasks), this, true);
  }

  renderEvent(row: Node, index: number): void {
    const task = this.data[index];
    // The callback keeps the task's id and not its index, because a new order would make the index
    // point elsewhere.
    row.component(DailyTaskRow).setData(task, () => this.collectReward(task.id));
  }

  onClickCollectAll(): void {
    this.collectReward(ALL_TASKS);
  }

  collectReward(taskId: number): void {
    const claim = request(CmdCode.DKH_DAILY_TASK_AWARD, buildProto.DkhTaskAwardResp, buildProto.DkhTaskAwardReq, {
      taskId,
    });
    this.take(claim, () => {
      // A single claim marks its own task whatever its state, but a claim for all leaves
      // unfinished tasks alone.
      for (const task of this.data)
        if (task.id === taskId || (taskId === ALL_TASKS && task.state === TaskState.Collectable))
          task.state = TaskState.Collected;
      DF2020SharedData.data.dailyTaskDatas = this.data;
    });
  }

  private showTasks(tasks: FestivalTask[]): void {
    // Sorting by id happens in place, before the tasks are grouped by state.
    this.data = DF2020Utils.SortByState(tasks.sort((a, b) => a.id - b.id));
    // The data must be set first, since renderEvent reads it by index.
    this.itemList.numItems = this.data.length;
  }
}

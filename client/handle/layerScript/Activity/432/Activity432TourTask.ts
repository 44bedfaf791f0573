/*
 * Shows the tasks of the day and of the week in two lists, one of them visible at a time. Both
 * lists fill their rows through initTaskItem, which gives each button a code made of list and
 * index. A click takes that code apart to find the task again, then claims it or leads to where it
 * is done. The tour's page is named in afterClose, as claimed experience shows there.
 */
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type LeFanTianTxzTask, type LeFanTianTxzTaskPageRes } from '@game/common/proto';
import { bind, events, Label, List, type Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity432Config, Activity432ViewEnum } from './Activity432Data';
import { option, Option } from './option';
import { inkedTaskRow } from './taskRow';

/**
 * The first part of a button's code. Whatever is not DAY is read as the week.
 */
const DAY = '1';
const WEEK = '2';

/** The tasks of the day and of the week, which give the experience for the tour. */
export class Activity432TourTask extends EventPage<LeFanTianTxzTaskPageRes> {
  taskList = bind(List);
  taskList2 = bind(List);
  optionTagList = bind(TagList);

  protected page = { cmdCode: CmdCode.LFT_TASK_PAGE, resp: buildProto.LeFanTianTxzTaskPageRes };
  protected override afterClose = [CmdCode.LFT_CITY_PAGE];

  override onLoad(): void {
    super.onLoad();
    this.optionTagList.setTagSelectEvent((_tag, chosen) => {
      // The list at the chosen tag's index is shown and the other hidden, so the tags must stand
      // in the order day, week.
      [this.taskList, this.taskList2].forEach(({ node }, index) => (node.active = index === chosen));
    });
  }

  listCall1(row: Node, index: number): void {
    this.initTaskItem(row, index, DAY);
  }

  listCall2(row: Node, index: number): void {
    this.initTaskItem(row, index, WEEK);
  }

  clickGetAward(_event: unknown, code: string): void {
    // The code 1_3 means the fourth task of the day.
    const [list, index] = code.split('_');
    // An index beyond the list gives undefined, and the click does nothing.
    const task = this.tasksOf(list)[Number(index)]?.taskItem;
    // KLJ claims the task and WWC leads to its room; a task in another state does nothing.
    if (task?.status === GameTaskCommonState.KLJ) void this.play(option(Option.TASK, task.taskId));
    else if (task?.status === GameTaskCommonState.WWC) this.goTo(task.roomId);
  }

  clickCloseCb(): void {
    this.onClose();
  }

  protected override goToPlay(): void {
    this.onClose();
    // The view lies over the hub, so it closes before the hub is told to show the draw.
    events.emit(Activity432Config.Event.CHANGE_VIEW, Activity432ViewEnum.LOTTLY);
  }

  protected initView({ dayTask, weekTask }: LeFanTianTxzTaskPageRes): void {
    this.taskList.numItems = dayTask.length;
    this.taskList2.numItems = weekTask.length;
  }

  private tasksOf(list: string): readonly LeFanTianTxzTask[] {
    return (list === DAY ? this.data?.dayTask : this.data?.weekTask) ?? [];
  }

  private initTaskItem(node: Node, index: number, list: string): void {
    const { taskItem, exp } = this.tasksOf(list)[index];
    // An entry without a task leaves its row as it is.
    if (!taskItem) return;
    const { StateBtn } = inkedTaskRow(node).initTaskItem(taskItem);
    // The button holds a position and not a task id, so the click reads the task from the data of
    // that moment.
    GameUtil.setButtonClickEvent<Activity432TourTask>(StateBtn, this, 'clickGetAward', `${list}_${index}`);
    node.get('exp/cnt', Label).string = String(exp);
  }
}

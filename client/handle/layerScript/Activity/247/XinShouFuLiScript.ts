/*
 * Shows the tasks of one day and a track of rewards for the points they bring. The last page
 * message is kept in data; the list, the click handlers and the cells' clicks read from it, and
 * the ticked box decides whose day's tasks they see. Claims leave as events with the task or the
 * points, and the view changes when setData is called with a new page.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { converMinTime } from '@game/client/util/math/time';
import { closeViews } from '@game/client/util/shorthands';
import type { NovicePointReward, NoviceTask, NoviceWelfarePageInfoResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, List, type Node, ProgressBar } from '@game/engine';
import { countTextOf, awardText, shownCount } from '../awardText';
import { chooseToday, openDays } from './days';
import { RewardItem } from './RewardItem';
import { XSFLTaskItem } from './XSFLTaskItem';
import { BtnState, RewardState, XSFLRewardState, XSHDEvent, XSHDView } from './XSHDDefine';

/** A task's award is written in full below this count, in the server's units. */
const LEAST_SHORTENED = 100_000;

/** The cells stand at equal distances, whatever their points. */
function trackProgress(points: number, steps: readonly NovicePointReward[]): number {
  // The steps must rise in value. With steps at 10, 30 and 60 and 20 points, next is 1 and from is
  // 10, so the result is (1 + 10 / 20) / 3 = 0.5.
  const next = steps.findIndex(({ stepVal }) => stepVal > points);
  // No step lies above the points, so the bar is full. An empty list ends here as well, before its
  // length would be divided by.
  if (next < 0) return 1;
  // Before the first step there is no earlier one, and the stretch is counted from 0.
  const from = steps[next - 1]?.stepVal ?? 0;
  return (next + (points - from) / (steps[next].stepVal - from)) / steps.length;
}

/** The novice event's tasks by day, and what their points bring. */
export class XinShouFuLiScript extends ResourceKeepComponent {
  lb_left_time = bind(Label);
  tasklist = bind(List);
  cboxlist = bind(CheckBoxList);
  jifen_node_list = bindAll(RewardItem);
  lb_cur_jifen = bind(Label);
  progress_jifen = bind(ProgressBar);

  private data?: NoviceWelfarePageInfoResp;

  /**
   * Read anew on each use, so it follows both the page and the ticked box. It is empty before the
   * first page and for a day that has no list.
   */
  private get tasks(): readonly NoviceTask[] {
    return this.data?.tasks[this.cboxlist.curIndex]?.taskList ?? [];
  }

  override onLoad(): void {
    // Each cell gets its index as a string, which clickRewardItemEvent turns back into a position
    // in pointRewardList.
    this.jifen_node_list.forEach((cell, index) =>
      cell.setClick<XinShouFuLiScript>(this, 'clickRewardItemEvent', `${index}`),
    );
  }

  setData(data: NoviceWelfarePageInfoResp): void {
    // Today is ticked for the first page alone, so a later page leaves the player on the day being
    // looked at. The check has to come before data is assigned.
    if (!this.data) chooseToday(this.cboxlist, data.dayOfToday);
    openDays(this.cboxlist, data.tasks.length);
    // The tasks getter reads this field, so it must be set before the list gets its count.
    this.data = data;
    this.tasklist.numItems = this.tasks.length;
    countMinutes(this.lb_left_time, data.leftMins, converMinTime);
    this.lb_cur_jifen.string = `${data.currentPoints}`;
    // Steps beyond the bound cells are cut off, which keeps the index below valid and lets the bar
    // span just the steps that have a cell.
    const steps = data.pointRewardList.slice(0, this.jifen_node_list.length);
    this.progress_jifen.progress = trackProgress(data.currentPoints, steps);
    steps.forEach((step, index) => this.showStep(this.jifen_node_list[index], step));
  }

  renderEvent(node: Node, index: number): void {
    const { name, awards, doneCount, needCount, rewardPoints, status } = this.tasks[index];
    // A task may come without an award; id and count are then undefined.
    const award = awards.at(0);
    node.component(XSFLTaskItem).setData({
      id: award?.id,
      count: award && (award.count >= LEAST_SHORTENED ? countTextOf(award) : `${shownCount(award)}`),
      title: name,
      progress: doneCount / needCount,
      lbprogress: `${doneCount}/${needCount}`,
      jifen: `${rewardPoints}积分`,
      scale: 0.55,
    });
    const button = node.get('spr_btn', TaskStateButton);
    // A status that RewardState doesn't know falls back to the NONE button.
    button.setTaskSpirteFrame(RewardState[status] ?? BtnState.NONE);
    button.setClick<XinShouFuLiScript>(this, 'clickBtnTask', `${index}`);
  }

  clickBtnTask(_event: ClickEvent, index: string): void {
    const { status, taskId, recommendType } = this.tasks[Number(index)];
    // The boxes count from 0 and the request counts days from 1, so the first box asks for day 1.
    if (status === XSFLRewardState.CANGET)
      events.emit(XSHDEvent.REQ_XINSHOUFULI_TASK, { taskid: taskId, day: this.cboxlist.curIndex + 1 });
    if (status !== XSFLRewardState.NONE) return;
    // The main view closes just when gotoRoom reports a truthy result; otherwise the player stays
    // in the event.
    if (GameUtil.gotoRoom(recommendType)) closeViews(XSHDView.MainView);
  }

  clickCheckBoxEvent(): void {
    this.tasklist.numItems = this.tasks.length;
    this.tasklist.scrollTo(0);
  }

  clickRewardItemEvent(_event: ClickEvent, index: string): void {
    const step = this.data?.pointRewardList.at(Number(index));
    if (!step) return;
    // The step is named by its points, not by its index. A cell that can't be claimed shows its
    // first reward's details instead, if it has one.
    if (this.jifen_node_list[Number(index)].isCanGet) events.emit(XSHDEvent.REQ_XINSHOUFULI_JIFEN, step.stepVal);
    else if (step.rewards.length > 0) void GameUtil.addPropInfoPanel(this, this.node, step.rewards[0].id);
  }

  private showStep(cell: RewardItem, { stepVal, status, rewards }: NovicePointReward): void {
    // An unknown status leaves the cell as it was.
    cell.status = RewardState[status] ?? cell.status;
    cell.step = `${stepVal}积分`;
    // Without rewards the cell keeps its former item, scale and title, while status and step are
    // already renewed.
    if (rewards.length === 0) return;
    cell.itemid = rewards[0].id;
    cell.itemscale = 0.5;
    cell.title = awardText(rewards[0]);
  }
}

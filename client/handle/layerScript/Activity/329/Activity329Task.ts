/*
 * Shows the tasks of the page reply as rows and, above a shared bubble, the state of the boxes for
 * many finished tasks. Each page redraws the box labels and marks, while a press on a box reads
 * the latest page to decide between claiming and toggling the bubble. The bubble's node name is
 * the shared state that tells which awards it holds.
 */
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Claim } from '@game/common/data/activity329';
import { CmdCode, type SanChongLiTaskPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity329SubContentIndex, Activity329SubMsgMap, claimOf } from './Activity329ConstanVals';

const { FLRW } = Activity329SubContentIndex;
const { KLJ, YLJ } = GameTaskCommonState;
/** The height of the bubble beside each box. */
const BUBBLE_Y = [228, 80, -72];

/** The welfare tasks, and three boxes for finishing many of them. */
export class Activity329Task extends TaskPage<SanChongLiTaskPageResp> {
  /** Each of these has one for every box. */
  p_progressLbAry = bindAll(Label);
  p_ygmNode = bindAll(Node);
  /** The bubble that all boxes share. It is named after the box whose awards it holds. */
  p_boxTipsNode = bind(ShowAwardPanel);

  protected page = Activity329SubMsgMap[FLRW];
  protected override afterTurn = [CmdCode.SAN_CHONG_LI_TASK_PAGE, CmdCode.SAN_CHONG_LI_MAIN_PAGE];

  onBoxClick({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    const box = this.data?.leiJiList.at(Number(index));
    if (!this.data || !box) return;
    // Both the status and the count must agree before a claim is sent; any other press falls
    // through to the bubble. A box is claimed by its number of tasks and a row by its task id,
    // under the same claim kind.
    if (box.status === KLJ && this.data.doneTasks >= box.tasks) return void this.play(claimOf(Claim.TASKS, box.tasks));
    const { node: bubble } = this.p_boxTipsNode;
    bubble.active = !bubble.active;
    // The flip above comes first, so pressing another box while the bubble is open closes it but
    // still loads that box's awards and height. The next press on that box then just opens it.
    if (bubble.name === index) return;
    this.p_boxTipsNode.setDataB(box.awards);
    bubble.y = BUBBLE_Y[Number(index)];
    bubble.name = index;
  }

  onClickBg(): void {
    this.p_boxTipsNode.onClick();
  }

  protected rowsOf({ taskList }: SanChongLiTaskPageResp) {
    // Copies the tasks with the count capped, so 7 done of 5 reads 5 of 5 and the reply itself
    // stays unchanged.
    return taskList.map(task => ({ ...task, doneCount: Math.min(task.doneCount, task.needCount) }));
  }

  protected claimOf({ taskId }: Task) {
    return claimOf(Claim.TASKS, taskId);
  }

  protected override initView(data: SanChongLiTaskPageResp): void {
    super.initView(data);
    // Cut to the number of labels, since a further box in the reply would have no label or mark to
    // write to.
    data.leiJiList.slice(0, this.p_progressLbAry.length).forEach(({ tasks, status }, box) => {
      this.p_progressLbAry[box].string = GameUtil.addStrSpace(`${data.doneTasks}/${tasks}`, true);
      this.p_ygmNode[box].active = status === YLJ;
    });
  }
}

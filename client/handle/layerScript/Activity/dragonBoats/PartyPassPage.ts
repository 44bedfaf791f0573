/*
 * Shows a pass with one free and two paid lines on one tab and the tasks on another, both drawn
 * from the same page data. The base class works through the hooks given here: the level and bar
 * parts, the list, the pass inside the page and the request that claims awards. List callbacks
 * read the current data by row index, so rows and data must keep the same order. A click on a task
 * leads to its room or claims its award, depending on the status.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { request } from '@game/client/util/Components/turn/request';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { buildProto, type CmTxz2Info, type CmTxzLevel, type PartyPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node, ProgressBar } from '@game/engine';
import { PassPage } from '../kit/PassPage';
import { StageTaskRow } from '../kit/rows/StageTaskRow';
import { PartyCell } from './PartyCell';
import { taskLook } from './taskLook';

const MARK_LEFT = -280;
/**
 * The mark's x runs from -280 at progress 0 to 150 at progress 1, so half a bar puts it at -65.
 */
const MARK_WAY = 430;

/** A pass with two paid lines, and beside it the tasks that lead up its levels. */
export abstract class PartyPassPage extends PassPage<PartyPage> {
  p_levelLb = bind(Label);
  p_taskList = bind(List);
  p_txzList = bind(List);
  p_progressBar = bind(ProgressBar);
  p_progressLb = bind(Label);
  /** Rides on the bar's head. */
  p_prtical = bind(Node);
  p_tagLig = bind(TagList);
  p_viewTxz = bind(Node);
  p_viewTask = bind(Node);
  p_myCount = bind(Label);
  p_rpAry = bindAll(Node);

  protected abstract readonly commands: { award: number; task: number };

  override onLoad(): void {
    super.onLoad();
    this.p_tagLig.setTagSelectEvent((_tab, index) => {
      this.p_viewTxz.active = index === 0;
      this.p_viewTask.active = index === 1;
      // Draws the page again for the tab just shown. The check is needed because a tab can be
      // selected before the first page has come.
      if (this.data) this.initView(this.data);
    }, 0);
  }

  /**
   * The list calls this for a row it draws, so everything is set anew from the task, including an
   * empty award when the task has none.
   */
  onTaskList(row: Node, index: number): void {
    const task = this.data!.tasks[index];
    const cells = row.component(StageTaskRow);
    cells.show(task);
    row.get('award', AwardIconComponent).setIcon(task.awards[0]?.id, task.awards[0]?.count);
    // The frame is chosen by the status less one, so status 1 takes frame 0, while the look below
    // takes the status itself.
    cells.button.node.component(TaskStateButton).setTaskSpirteFrame(task.status - 1);
    taskLook.setBtnStatus(cells.button.node, task.status);
  }

  onItemClick({ target }: ClickEvent): void {
    const { taskId, status, roomId } = this.data!.tasks[this.p_taskList.indexOf(target)];
    // WWC leads to the task's room, YLJ does nothing, and any other status asks for the award.
    if (status === GameTaskCommonState.WWC) this.goTo(roomId);
    else if (status !== GameTaskCommonState.YLJ)
      void this.play(request(this.commands.task, buildProto.CommonAwardResp, buildProto.TaskAwardReq, { taskId }));
  }

  onGoto(): void {
    if (this.data) GameUtil.gotoRoom(this.data.roomId);
  }

  protected get parts() {
    return { level: this.p_levelLb, bar: this.p_progressBar, barText: this.p_progressLb };
  }

  protected override get list(): List {
    return this.p_txzList;
  }

  /**
   * The pass is only one part of the page. The tasks, the item and the red points lie beside it
   * and are drawn in initView.
   */
  protected passOf({ txz }: PartyPage): CmTxz2Info {
    return txz!;
  }

  protected claimAll() {
    return request(this.commands.award, buildProto.CommonAwardResp);
  }

  protected override onNothingToClaim(): void {
    tell('暂无可领取奖励!');
  }

  protected override initView(data: PartyPage): void {
    super.initView(data);
    this.p_taskList.numItems = data.tasks.length;
    // Reads the bar after the base class has had its turn with it, so this has to stay below the
    // super call.
    this.p_prtical.x = MARK_LEFT + MARK_WAY * this.p_progressBar.progress;
    this.p_myCount.string = countTextOf(data.item);
    this.scheduleOnce(() => {
      // The flags follow the order of the dots: the first belongs to tokenRp, the second to
      // taskRp, and a value above 0 lights its dot.
      const flags = [data.tokenRp, data.taskRp];
      this.p_rpAry.forEach((dot, index) => (dot.active = flags[index] > 0));
    }, 0.1);
  }

  protected override showRow(node: Node, level: CmTxzLevel): void {
    node.get('title/lb', Label).string = this.titleOf(level.level, false);
    // The cells are told apart only by their order beneath the row: the free line first, then the
    // first and the second paid line. Rearranging them in the prefab would swap their awards.
    const [free, first, second] = node.getComponentsInChildren(PartyCell);
    free.show(level.lb0state, level.lb0awards);
    first.show(level.lb1state, level.lb1awards);
    second.show(level.lb2state, level.lb2awards);
  }
}

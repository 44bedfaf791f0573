/*
 * Draws the task page of activity 443 and sends its claims. The page's data feeds the list, the
 * progress of the chain, the cells of the box and the face of its button. Tasks are claimed
 * through the inherited click handling and claimOf, while the box has its own request, sent only
 * at the claimable status. Both claims are answered by the same message type.
 */
import { request } from '@game/client/util/Components/turn/request';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { BoxState } from '@game/common/data/activity443';
import { buildProto, CmdCode, type CRMainPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, ProgressBar } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';

/** By the state of the final box. */
const BOX_FACES: Partial<Record<number, string>> = { 1: 'unget', 2: 'get', 3: 'already' };

/** A page of the activity centre: a chain of tasks, and a box for a player who has done them all. */
export class Activity443 extends TaskPage<CRMainPage> {
  taskList = bind(List);
  /** The cells of what is in the box, on a ground that shows and hides with them. */
  extAward = bind(Node);
  actTime = bind(Label);
  taskProgress = bind(ProgressBar);
  taskPro = bind(Label);
  taskState = bind(Node);

  protected page = { cmdCode: CmdCode.CR_MAIN_PAGE, resp: buildProto.CRMainPage };
  protected override asksByItself = true;

  /**
   * Kept apart from the page's data, so a refresh leaves the contents of the box shown or hidden
   * as they were.
   */
  private _extState = false;

  override clickTaskCb(event: ClickEvent): void {
    GameUtil.unMadClick(event.target);
    super.clickTaskCb(event);
  }

  clickAwardBoxCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this._extState = !this._extState;
    // The first click turns false into true and sets 255, so the ground has to start out hidden
    // for that click to show anything.
    if (this.extAward.parent) this.extAward.parent.opacity = this._extState ? 255 : 0;
  }

  clickAwardBoxStateBtnCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data?.status === BoxState.CLAIMABLE)
      void this.play(request(CmdCode.CR_FINAL_AWARD, buildProto.CRAwardMsg));
  }

  clickRuleCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(ViewConstantVals.ACTIVITY_443_RULE, this.data?.rule ?? '');
  }

  protected override get list() {
    return this.taskList;
  }

  protected rowsOf({ taskItem }: CRMainPage) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return request(CmdCode.CR_TASK_AWARD, buildProto.CRAwardMsg, buildProto.CRTaskAwardReq, { taskId });
  }

  protected override initView(data: CRMainPage): void {
    super.initView(data);
    const { actTime, taskItem, finalAwards, status } = data;
    // Any status other than WWC counts as done.
    const done = taskItem.filter(task => task.status !== GameTaskCommonState.WWC).length;
    this.actTime.string = actTime;
    this.taskPro.string = `${done}~${taskItem.length}`;
    // With 3 of 4 done the bar stands at 0.75. An empty list would give 0 / 0, which is NaN, so it
    // gets 0.
    this.taskProgress.progress = taskItem.length > 0 ? done / taskItem.length : 0;
    GameUtil.setAwardIconComponent(this.extAward.children, finalAwards);
    // A status outside 1 to 3 has no face, and showOnly is then given undefined.
    showOnly(this.taskState, BOX_FACES[status]);
  }
}

/*
 * Lists the festival's tasks with a countdown and a fish on show. The rows come from the page
 * reply, a claim sends the task's id through the common award command, and the rest is left to
 * TaskPage.
 */
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { CmdCode, type CmTokenTaskPage } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { loadFish } from '../kit/loadFish';
import { resetText, type Task, TaskPage, tokenTasksOf } from '../kit/TaskPage';
import { Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';
import { Claim, commonAward } from './commonAward';

export class Activity448Task extends TaskPage<CmTokenTaskPage> {
  p_mutipleLb = bind(Label);
  p_fishNode = bind(Node);

  protected page = Activity448SubMsgMap[Activity448ViewEnum.TASK];
  protected override afterTurn = [CmdCode.HZYYH_TASK_PAGE, CmdCode.HZYYH_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    // The fish does not depend on the reply, so it is loaded once here and not in initView.
    loadFish(this, this.p_fishNode, FISHNAMETYPE.FLOWER_GOD);
  }

  protected rowsOf(data: CmTokenTaskPage) {
    return tokenTasksOf(data);
  }

  protected claimOf({ taskId }: Task) {
    return commonAward(Claim.TASK, taskId);
  }

  protected override roomOf({ roomId }: CmTokenTaskPage) {
    return roomId;
  }

  protected override initView(data: CmTokenTaskPage): void {
    super.initView(data);
    // Restarted from the seconds left in each page reply.
    this.countDown(data.leftSeconds, left => (this.p_mutipleLb.string = resetText(left)));
  }

  protected override showExp(cell: Node, exp: number): void {
    // A task that gives no experience hides the whole cell instead of showing 0.
    cell.active = exp > 0;
    cell.get('cnt', Label).string = String(exp);
  }
}

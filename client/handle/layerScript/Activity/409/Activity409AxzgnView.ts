/*
 * Shows the tasks of event 409 by giving TaskPage its rows and its claim request. Rows are drawn
 * by the base class first, and then get their task's name in two colours.
 */
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type JinQiu5TaskPage } from '@game/common/proto';
import type { Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity409ConstantVals, claim } from './Activity409ConstantVals';

const INK = '#F05222';
const DIGITS = '#A44A1E';

/** Help for the fruit farmers. */
export class Activity409AxzgnView extends TaskPage<JinQiu5TaskPage> {
  protected page = { cmdCode: CmdCode.JIN_QIU5_TASK_PAGE, resp: buildProto.JinQiu5TaskPage };
  protected override afterClose = [CmdCode.JIN_QIU0_PAGE];

  protected rowsOf({ itemList }: JinQiu5TaskPage) {
    return itemList;
  }

  /**
   * The task's id is sent as the value, with the task option telling the server what kind of claim
   * it is.
   */
  protected claimOf({ taskId }: Task) {
    return claim(Activity409ConstantVals.getAwardOptIndex.task, taskId);
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    super.showRow(node, task, index);
    // Has to follow super.showRow, or the base class could write over the coloured name.
    GameUtil.setRichStrColor(node.component(TaskItemC).p_richInfoLabel, task.name, DIGITS, INK);
  }
}

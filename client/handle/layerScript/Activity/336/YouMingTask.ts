import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { CmdCode, type YouMingTaskPageResp } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { chooseHalf } from './chooseHalf';
import {
  claimOf,
  YouMiingShengDiSubMsgMap,
  YouMingAwardGetType,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

/** The event's tasks: those of the day, and those of the whole run. */
export class YouMingTask extends TaskPage<YouMingTaskPageResp> {
  halves = bind(Node);
  p_redAry = bindAll(Node);

  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Task];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.YOU_MING_TASK_PAGE];
  protected override afterTurn = [CmdCode.YOU_MING_TASK_PAGE, CmdCode.YOU_MING_MAIN_PAGE];

  private _currentTag = 0;

  override onLoad(): void {
    super.onLoad();
    chooseHalf(this.halves, half => {
      this._currentTag = half;
      if (this.data) this.initView(this.data);
    });
  }

  protected rowsOf({ itemList1, itemList2 }: YouMingTaskPageResp) {
    return [itemList1, itemList2][this._currentTag];
  }

  protected claimOf({ taskId }: Task) {
    return claimOf(YouMingAwardGetType.task, taskId);
  }

  protected override initView(data: YouMingTaskPageResp): void {
    super.initView(data);
    const isDue = ({ status }: Task) => status === GameTaskCommonState.KLJ;
    [data.itemList1, data.itemList2].forEach((tasks, half) => (this.p_redAry[half].active = tasks.some(isDue)));
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    node.component(TaskItemC).bW = false;
    super.showRow(node, task, index);
  }
}

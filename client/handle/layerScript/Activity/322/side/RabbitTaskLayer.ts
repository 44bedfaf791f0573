/*
 * Shows the tasks of activity 322 and a count from their page reply. The base TaskPage gets the
 * command, the rows and the claim request from page, rowsOf and claimOf. initView writes the count
 * before it leaves the reply to the base.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type DefendRabbitTaskPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { type Task, TaskPage } from '../../kit/TaskPage';

/** The day's tasks, which pay carrots and shields. */
export class RabbitTaskLayer extends TaskPage<DefendRabbitTaskPageResp> {
  p_countLb = bind(Label);

  protected page = { cmdCode: CmdCode.DEFEND_RABBIT_TASK_PAGE, resp: buildProto.DefendRabbitTaskPageResp };
  protected override afterClose = [CmdCode.DEFEND_RABBIT_PAGE_INFO];

  onClickClose(): void {
    this.onClose();
  }

  protected override initView(data: DefendRabbitTaskPageResp): void {
    this.p_countLb.string = String(data.count);
    super.initView(data);
  }

  protected rowsOf({ tasks }: DefendRabbitTaskPageResp) {
    return tasks;
  }

  protected claimOf({ taskId }: Task) {
    // The claim carries just the task's id.
    return request(
      CmdCode.DEFEND_RABBIT_TASK_AWARD,
      buildProto.DefendRabbitTaskAwardResp,
      buildProto.DefendRabbitTaskAwardReq,
      { taskId },
    );
  }
}

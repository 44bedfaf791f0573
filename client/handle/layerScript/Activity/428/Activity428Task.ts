/*
 * Lists the event's tasks, claims an award by the task's id, and shows how long the tasks have
 * left. The list is left to the base class, and the countdown starts after it with each page
 * reply.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type JxbhTaskPage } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { resetText, type Task, TaskPage } from '../kit/TaskPage';

export class Activity428Task extends TaskPage<JxbhTaskPage> {
  p_timeLb = bind(Label);

  protected page = { cmdCode: CmdCode.JXBH_TASK_PAGE, resp: buildProto.JxbhTaskPage };
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  protected rowsOf({ tasks }: JxbhTaskPage) {
    return tasks;
  }

  protected claimOf({ taskId }: Task) {
    return request(CmdCode.JXBH_TASK_AWARD, buildProto.JxbhCommonAwardResp, buildProto.JxbhTaskAwardReq, { taskId });
  }

  protected override initView(data: JxbhTaskPage): void {
    super.initView(data);
    const show = (seconds: number) => (this.p_timeLb.string = resetText(seconds));
    // The last callback is empty: nothing further happens here when the time runs out.
    this.countDown(data.leftSeconds, show, () => {});
  }
}

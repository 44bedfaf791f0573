/*
 * Shows the fishing master's tasks as a list, along with the event's time and rules. The page
 * reply fills the rows and the time label, and is kept as data for the rule button. Each row gets
 * a callback bound to its own task, so a claim press comes back here and is sent with that task's
 * id.
 */
import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type FishingMasterPageInfoResp, type FishingMasterTask } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity333ListItem } from './Activity333ListItem';

/** The fishing master, a page of the activity centre: tasks that each ask for a kind of fish. */
export class Activity333 extends ListPage<FishingMasterPageInfoResp, FishingMasterTask> {
  p_timeLb = bind(Label);

  protected page = { cmdCode: CmdCode.FISHING_MASTER_PAGE, resp: buildProto.FishingMasterPageInfoResp };
  protected override asksByItself = true;

  onClickRule(): void {
    // Before the first reply there are no rules to show, so the view opens with an empty text.
    open(ViewConstantVals.RULE, { str: this.data?.rules ?? '' });
  }

  protected rowsOf({ taskList }: FishingMasterPageInfoResp) {
    return taskList;
  }

  protected showRow(node: Node, task: FishingMasterTask, index: number): void {
    node.component(Activity333ListItem).refreshData(task, index, () => this.claim(task));
  }

  protected override initView(data: FishingMasterPageInfoResp): void {
    super.initView(data);
    this.p_timeLb.string = data.timeStr;
  }

  private claim({ taskId }: FishingMasterTask): void {
    const { FISHING_MASTER_RECV_REWARD: command } = CmdCode;
    // The promise is dropped on purpose with void, since a row's callback has nothing to wait for.
    void this.play(
      request(command, buildProto.FishingMasterRecvAwardResp, buildProto.FishingMasterRecvAwardReq, { taskId }),
    );
  }
}

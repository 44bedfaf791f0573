/*
 * Fills a shared task page for this activity: it names the message that loads the page, takes the
 * tasks from the reply and builds the request that claims one. Each reply also restarts the reset
 * count-down and updates the red point, while the two figures are loaded just once, with the view.
 */
import { request } from '@game/client/util/Components/turn/request';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type QiXiQueQiaoTaskPage } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { loadFish } from '../kit/loadFish';
import { resetText, type Task, TaskPage } from '../kit/TaskPage';
import { Activity429RedType, Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

/**
 * The order counts: the first kind is loaded into the first node of p_fishNode, the second into
 * the second.
 */
const FIGURES = [FISHNAMETYPE.NIULANG, FISHNAMETYPE.ZHINV];

/** A tab, and a view that the pass opens. */
export class Activity429Task extends TaskPage<QiXiQueQiaoTaskPage> {
  p_timeLb = bind(Label);
  p_fishNode = bindAll(Node);

  protected page = Activity429SubMsgMap[Activity429ViewEnum.Task];
  protected override afterClose = [CmdCode.QXQQH_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    FIGURES.forEach((kind, index) => loadFish(this, this.p_fishNode[index], kind));
  }

  protected rowsOf({ tasks }: QiXiQueQiaoTaskPage) {
    return tasks;
  }

  protected claimOf({ taskId }: Task) {
    const reply = buildProto.QiXiQueQiaoCommonAwardResp;
    return request(CmdCode.QXQQH_TASK_AWARD, reply, buildProto.QiXiQueQiaoTaskAwardReq, { taskId });
  }

  protected override roomOf({ room }: QiXiQueQiaoTaskPage) {
    return room;
  }

  protected override initView(data: QiXiQueQiaoTaskPage): void {
    super.initView(data);
    this.countDown(data.leftSeconds, seconds => (this.p_timeLb.string = resetText(seconds)));
    // The red point follows the flag in the reply, so fresh page data can light it or put it out.
    RedPointManager.setNodeVisibleByKey(Activity429RedType[Activity429ViewEnum.Task], data.rp);
  }
}

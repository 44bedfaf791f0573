/*
 * Lists the event's tasks, claims their awards and shows the shared prize pool. Each page answer
 * passes through rowsOf, which turns it into rows, and initView, which refreshes the pool. A claim
 * goes out through claimOf, and its reply is shown by present, with the experience as one more
 * award.
 */
import { loadFish } from '@game/client/handle/layerScript/Activity/kit/loadFish';
import { type Task, TaskPage } from '@game/client/handle/layerScript/Activity/kit/TaskPage';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type Award, buildProto, CmdCode, type CmGetAwardsResp, type JqczTaskPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { Activity431Config } from './Act431Data';

/** Its tasks feed the pass. Above them stands the pool that the blessings share in the end. */
export class Activity431Task extends TaskPage<JqczTaskPage> {
  pool = bind(AwardPool);
  p_heroNode = bind(Node);

  protected page = { cmdCode: CmdCode.JQCZ_TASK_PAGE, resp: buildProto.JqczTaskPage };
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];

  /** The turn reads score and backpack again, so the pop-up credits nothing. */
  protected override present = (awards: readonly Award[], reply: unknown): void => {
    // Experience arrives in i1, apart from the awards. The cast holds as long as claimOf asks for
    // a CmGetAwardsResp, so the two must change together.
    const { i1: cnt } = reply as CmGetAwardsResp;
    const exp = { id: `${ConstantVals.PROPDATA_427ACT_XY}`, cnt, img: 'fish/bag/icon/Icon_788', name: '经验' };
    // The pop-up is given amounts as cnt while the awards carry count, hence the mapping. The
    // experience comes last.
    GameUtil.onShowAwardLayer([...awards.map(({ id, count }) => ({ id, cnt: count })), exp]);
    GameUtil.queryUserScore();
  };

  override start(): void {
    loadFish(this, this.p_heroNode, FISHNAMETYPE.CZXR);
  }

  protected rowsOf({ tasks }: JqczTaskPage): Task[] {
    // Merges each pair into one row: a task with taskId 7 beside exp 5 becomes a row with both. An
    // entry without a task yields no row.
    return tasks.flatMap(({ task, exp }) => (task ? [{ ...task, exp }] : []));
  }

  protected override roomOf({ roomId }: JqczTaskPage): number {
    return roomId;
  }

  protected claimOf({ taskId }: Task) {
    return request(CmdCode.JQCZ_TASK_AWARD, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param: taskId });
  }

  protected override goToPlay(): void {
    open(Activity431Config.ViewConfig.TRIALS);
    this.onClose();
  }

  protected override initView(data: JqczTaskPage): void {
    super.initView(data);
    this.pool.showBeans(data.prize);
  }

  protected override showExp(cell: Node, exp: number): void {
    // A task that gives no experience hides the cell instead of showing 0.
    cell.active = exp > 0;
    super.showExp(cell, exp);
  }
}

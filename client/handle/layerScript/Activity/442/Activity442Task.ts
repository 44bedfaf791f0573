/*
 * Lists the tasks of activity 442, claims their awards and opens the player's boxes. Both actions
 * send one number through ask and get awards back: a task id for a claim, the number of boxes for
 * opening. That number comes from the page's data, which initView also puts on the icon.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type XlzlTaskPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { loadFish } from '../kit/loadFish';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity442SubMsgMap, Activity442ViewEnum } from './Activity442Data';

const ask = (cmd: number, param: number) =>
  request(cmd, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param });

export class Activity442Task extends TaskPage<XlzlTaskPage> {
  p_useAwardComponent = bind(AwardIconComponent);
  p_fishNode = bind(Node);

  protected page = Activity442SubMsgMap[Activity442ViewEnum.TASK];
  protected override afterTurn = [CmdCode.XLZL_TASK_PAGE, CmdCode.XLZL_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    loadFish(this, this.p_fishNode, FISHNAMETYPE.XUANTIANZHIZHUN);
  }

  /** Opens all the boxes held. */
  onOpen(): void {
    const boxes = this.data?.item;
    // With 3 boxes the request asks for 3, yet the cost names just one, as the condition for
    // opening at all: with 0 held, one box is too many to pay, where a cost of 0 would not be.
    if (boxes)
      void this.play(ask(CmdCode.XLZL_OPEN_BOX, boxes.count), { cost: { id: boxes.id, count: 1, held: boxes.count } });
  }

  protected rowsOf({ page }: XlzlTaskPage) {
    return page?.tasks ?? [];
  }

  protected claimOf({ taskId }: Task) {
    return ask(CmdCode.XLZL_TASK_AWARD, taskId);
  }

  protected override initView(data: XlzlTaskPage): void {
    super.initView(data);
    this.p_useAwardComponent.setIcon(data.item?.id, data.item?.count);
  }
}

/*
 * Lists the score tasks with their awards and shows the player's score. Each row's button is given
 * the row's index, and a click looks the task up again in the current rows: an unfinished one
 * leads to its room, a claimable one is claimed, and in any other state nothing happens.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { buildProto, CmdCode, type NeZhaTask, type NeZhaTaskPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, type Node, Sprite } from '@game/engine';
import { ListPage } from '../kit/ListPage';

/** What a score won from Ne Zha brings. */
export class Activity335Task extends ListPage<NeZhaTaskPageResp, NeZhaTask> {
  p_myScore = bind(Label);

  protected page = { cmdCode: CmdCode.NE_ZHA_TASK_PAGE, resp: buildProto.NeZhaTaskPageResp };

  onGetClick({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    const { status, taskId, roomId } = this.rows[Number(index)];
    if (status === GameTaskCommonState.WWC) GameUtil.gotoRoom(roomId);
    // Past this line the task is claimable; for the others, no request may go out.
    if (status !== GameTaskCommonState.KLJ) return;
    void this.play(
      request(CmdCode.NE_ZHA_AWARD, buildProto.NeZhaTaskAwardResp, buildProto.NeZhaTaskAwardReq, { taskId }),
    );
  }

  protected rowsOf({ itemList }: NeZhaTaskPageResp) {
    return itemList;
  }

  protected showRow(node: Node, { desc, image, awards, status }: NeZhaTask, index: number): void {
    const button = node.get('btn', TaskStateButton);
    node.get('desc', Label).string = desc;
    void BackpackManager.setSpriteFrameForItemId(this, image, node.get('box', Sprite));
    GameUtil.setAwardIconComponent(node.get('ly').children, awards);
    // The button's pictures count from 0 and the states from 1, so state 1 takes picture 0.
    button.setTaskSpirteFrame(status - 1);
    // The index travels as a string, which onGetClick turns back into a number.
    button.setClick<Activity335Task>(this, 'onGetClick', `${index}`);
  }

  protected override initView(data: NeZhaTaskPageResp): void {
    super.initView(data);
    this.p_myScore.string = getNumStrKeepPointTwo(data.myScore);
  }
}

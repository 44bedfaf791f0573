/*
 * Shows one row per day of the voyage with its award, and claims the award of a day that is ready.
 * rowsOf picks the days from the page, and showRow draws them and gives the claim button its row's
 * index. onClickGetAward turns that index back into a day and sends it.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type DaTanXian1QiHangResp, type DaTanXianSupplyDay } from '@game/common/proto';
import { bindAll, Button, Label, type Node, Sprite, SpriteFrame } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity345ConstanVals, operation } from './Activity345ConstanVals';

/** A supply for each day of the voyage. */
export class Activity345Supply extends ListPage<DaTanXian1QiHangResp, DaTanXianSupplyDay> {
  /** The ground of a day that can be claimed, and that of all others. */
  p_bgSpf = bindAll(SpriteFrame);

  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_YUAN_HANG, resp: buildProto.DaTanXian1QiHangResp };
  protected override afterTurn = [CmdCode.DA_TAN_XIAN_YUAN_HANG, CmdCode.DA_TAN_XIAN_PAGE];

  onClickGetAward(_event: unknown, index: string): void {
    const { day, status } = this.rows[Number(index)];
    // Sends the day's own number and not the row's index. A day in any other state sends nothing.
    if (status === GameTaskCommonState.KLJ) void this.play(operation(Activity345ConstanVals.optType.suplly, day));
  }

  protected rowsOf({ itemList }: DaTanXian1QiHangResp) {
    return itemList;
  }

  protected showRow(row: Node, { day, status, awards }: DaTanXianSupplyDay, index: number): void {
    const isClaimable = status === GameTaskCommonState.KLJ;
    // A row has room for a single award, so just the first is shown. An empty list leaves `award`
    // undefined.
    const award = awards.at(0);
    row.get('award0', AwardIconComponent).setIcon(award?.id, award?.count);
    row.get('bg', Sprite).spriteFrame = this.p_bgSpf[isClaimable ? 0 : 1];
    // The claim button and its `gx` node appear together, on claimable days alone. The state
    // itself is shown by `btn`, whatever the status.
    row.get('getBtn').active = row.get('gx').active = isClaimable;
    row.get('day', Label).string = `第${day}天`;
    row.get('btn', TaskStateButton).setTaskSpirteFrame(status - 1);
    // The index travels as a string, which onClickGetAward converts with Number.
    GameUtil.setButtonClickEvent<Activity345Supply>(row.get('getBtn', Button), this, 'onClickGetAward', `${index}`);
  }
}

/*
 * Builds the rebate list from the steps in the page reply, one row for each. A row shows the
 * player's spending against its step, and a press to claim turns that step's coupon amount into a
 * request that goes to play. A press on an unfinished row just shows a message.
 */
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { tell } from '@game/client/util/shorthands';
import { Claim } from '@game/common/data/activity329';
import { CmdCode, type SanChongLiFanLiPageResp, type SanChongLiRebate } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity329SubContentIndex, Activity329SubMsgMap, claimOf } from './Activity329ConstanVals';

const { CZDFL } = Activity329SubContentIndex;

/** Pays at each step of coupons that have been spent. */
export class Activity329Rebate extends ListPage<SanChongLiFanLiPageResp, SanChongLiRebate> {
  hint = bind(Label);

  protected page = Activity329SubMsgMap[CZDFL];
  protected override afterTurn = [CmdCode.SAN_CHONG_LI_FAN_LI_PAGE, CmdCode.SAN_CHONG_LI_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    // Appended, not assigned, so the text already in the label stays in front of the exchange
    // note.
    if (!GameUtil.getTicketIsOpen()) this.hint.string += `，每支付1元计为消耗${ConstantVals.MONEY_CONVERSION_GIFT}点券`;
  }

  protected rowsOf({ itemList }: SanChongLiFanLiPageResp) {
    return itemList;
  }

  protected showRow(node: Node, { tickets, awards, status }: SanChongLiRebate, index: number): void {
    // Spending is capped at the step: with 250 spent, a step of 100 shows 100 of 100 and a step of
    // 500 shows 250 of 500. Without page data it counts as 0.
    const spent = Math.min(this.data?.costTickets ?? 0, tickets);
    node.component(TaskItemC).setData(
      `累计消耗${getNumStrKeepPointTwo(tickets)}点券`,
      spent,
      tickets,
      awards,
      status,
      undefined,
      index,
      () => void this.play(claimOf(Claim.REBATES, tickets)),
      () => tell('当前任务未完成，请完成任务后再来试试吧~'),
    );
  }
}

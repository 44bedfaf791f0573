/*
 * Lists the members by activity, page after page, and lets the player give tickets to one of them.
 * `onLoad` sets up the listeners and asks for the first page; reaching the end of the list asks
 * for more. `addPage` places each page in `members`, which the rows and the gift panel draw on.
 * The panel sends a gift, but the reply comes to `confirmGift` here, which stores the new limit
 * and refills the panel.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type LabourUnionIncomeGiveResp,
  type LabourUnionIncomeMember,
  type LabourUnionIncomeMoreMemberResp,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { ClubView } from '../ClubView';
import { Pager } from '../lists';
import { ClubIncomeGiveTips } from './ClubIncomeGiveTips';

/** All members by their activity, for the chairman to reward. */
export class ClubIncomeMember extends ClubView {
  p_list = bind(List);
  p_iconArray = bindAll(SpriteFrame);
  p_exchangeNode = bind(ClubIncomeGiveTips);

  /**
   * Rows and clicks find their member by index, so the order here is the order on screen.
   */
  private readonly members: LabourUnionIncomeMember[] = [];
  /** The number of pages, which only the last one tells. */
  private total = Infinity;
  private readonly pager = new Pager(({ index: page }) =>
    this.sendLoginMsg(CmdCode.LABOUR_UNION_INCOME_MORE_MEMBERS, buildProto.LabourUnionIncomeMoreMemberReq, { page }),
  );

  override onLoad(): void {
    // The income view passes this on when it opens the list. The panel writes it into its
    // placeholder, so it must be set before a member is chosen.
    this.p_exchangeNode.giveMinCount = PopDataLayer.of(this, ViewConstantVals.CLUBINCOMEMEMABERVIEW).data;
    this.listen(CmdCode.LABOUR_UNION_INCOME_MORE_MEMBERS, buildProto.LabourUnionIncomeMoreMemberResp, this.addPage);
    this.listen(CmdCode.LABOUR_UNION_INCOME_GIVE, buildProto.LabourUnionIncomeGiveResp, this.confirmGift);
    this.p_list.node.on('endReached', this.scrollCallBack, this);
    this.pager.askFirst();
  }

  /** The income view below shows the quota, which gifts have lowered. */
  override onDestroy(): void {
    ask(CmdCode.LABOUR_UNION_INCOME_PAGE);
  }

  /** Expects the nodes "icon", "rank", "name", "award" and "btn". */
  listCall(row: Node, index: number): void {
    const { rank, nickname, activities, memUserId } = this.members[index];
    // Rank 1 takes the first frame. With 3 frames, rank 4 finds none, so the icon stays empty and
    // the number is written instead.
    const badge = this.p_iconArray.at(rank - 1) ?? null;
    row.get('icon', Sprite).spriteFrame = badge;
    row.get('rank', Label).string = badge ? '' : `${rank}`;
    row.get('name', Label).string = withoutMarks(nickname);
    row.get('award', Label).string = getNumStrKeepPointTwo(activities);
    // The player's own row gets no button, so he cannot pick himself.
    row.get('btn').active = memUserId !== GameUtil.userInfo.dwUserID;
  }

  onSendClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.p_exchangeNode.resetTipsInfo(this.members[this.p_list.indexOf(target)]);
  }

  scrollCallBack(): void {
    this.pager.askMore(this.members, this.total);
  }

  onClose(): void {
    this.onClickClose();
  }

  private addPage({ memList, lastPage }: LabourUnionIncomeMoreMemberResp): void {
    // While more pages may follow, the total is Infinity and sets `askMore` no limit. If the reply
    // marked as last comes while `_pageIndex` is 4, the total becomes 4. It is set before `place`,
    // which takes it too.
    this.total = lastPage === 1 ? this.pager._pageIndex : Infinity;
    this.pager.place(memList, this.members, this.total);
    this.p_list.numItems = this.members.length;
    const { p_exchangeNode: panel } = this;
    // Looks for the panel's receiver in the new page. If the panel says 50 left and the page says
    // 30, tickets have reached him since, and the gift is confirmed as if its reply had come.
    const receiver = memList.find(({ memUserId }) => memUserId === panel.memUserId);
    // The gift has been made, and only its answer was lost.
    if (receiver && receiver.maxGiveCount < panel.leftGiveCount)
      this.confirmGift({ ...receiver, leftGiveCount: receiver.maxGiveCount });
  }

  private confirmGift({ memUserId, leftGiveCount }: LabourUnionIncomeGiveResp): void {
    tell('发奖成功');
    const member = this.members.find(each => each.memUserId === memUserId);
    // The success is told even when the receiver is on none of the loaded pages; there is just no
    // limit to update then.
    if (!member) return;
    // The stored member has to change as well, or the next press on his button would open the
    // panel with the old limit.
    member.maxGiveCount = leftGiveCount;
    // This also lowers the panel's `leftGiveCount`, so a later page with the same limit does not
    // confirm the gift a second time.
    this.p_exchangeNode.resetTipsInfo(member);
  }
}

/*
 * Shows a gift for each login day and a final box, and claims both by the same command. `ListPage`
 * supplies the data and the row under a click, while this class names the rows, draws them and
 * picks the action by status. The box is drawn with each new page: its clip follows the final
 * award's status, and its contents go to a panel that a click can show or hide.
 */
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { Claim, ALL_DAYS } from '@game/common/data/activity329';
import { CmdCode, type SanChongLiDay, type SanChongLiLianDengPageResp } from '@game/common/proto';
import { Animation, bind, type ClickEvent, type Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity329ContinueLoginItem } from './Activity329ContinueLoginItem';
import { Activity329SubContentIndex, Activity329SubMsgMap, claimOf } from './Activity329ConstanVals';

const { LDNHL } = Activity329SubContentIndex;
const { KLJ, WWC, YLJ } = GameTaskCommonState;
/** How the final box rests. Until it is earned, it stands still. */
const BOX_CLIPS: Partial<Record<number, string>> = { [KLJ]: 'box_normal', [YLJ]: 'box_end' };

/** A gift for each day with a login, also after a day without one, and a box for all of them. */
export class Activity329ContinueLogin extends ListPage<SanChongLiLianDengPageResp, SanChongLiDay> {
  /** What the final box holds. */
  p_awardNode = bind(ShowAwardPanel);
  p_anim = bind(Animation);

  protected page = Activity329SubMsgMap[LDNHL];
  /**
   * A claim changes both pages: this one holds the statuses, and the main page holds the flags
   * from which `Activity329Main` lights the red points.
   */
  protected override afterTurn = [CmdCode.SAN_CHONG_LI_LIAN_DENG_PAGE, CmdCode.SAN_CHONG_LI_MAIN_PAGE];

  onClick(event: ClickEvent): void {
    GameUtil.unMadClick(event.target);
    const { day, status } = this.rowAt(event);
    // KLJ claims the day, and WWC asks the player to come back tomorrow. In another state, such as
    // YLJ, the click does nothing.
    if (status === KLJ) void this.play(claimOf(Claim.LOGINS, day));
    else if (status === WWC) tell('请明天来领取');
  }

  onClickBox({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (!this.data) return;
    // When the box can be claimed, `ALL_DAYS` goes in place of a day and the box opens as the turn
    // is shown. Otherwise a click shows its contents, and the next hides them.
    if (this.data.finalAward?.status === KLJ) {
      void this.play(claimOf(Claim.LOGINS, ALL_DAYS), { show: () => this.p_anim.perform('box_open') });
    } else this.p_awardNode.node.active = !this.p_awardNode.node.active;
  }

  onClickBg(): void {
    this.p_awardNode.onClick();
  }

  protected rowsOf({ itemList }: SanChongLiLianDengPageResp) {
    return itemList;
  }

  protected showRow(node: Node, day: SanChongLiDay): void {
    node.component(Activity329ContinueLoginItem).refreshData(day);
  }

  protected override initView(data: SanChongLiLianDengPageResp): void {
    super.initView(data);
    // A missing final award counts as WWC. That has no clip, so the animation isn't touched.
    const clip = BOX_CLIPS[data.finalAward?.status ?? WWC];
    if (clip) this.p_anim.play(clip);
    // An empty list replaces what an earlier page may have put there.
    this.p_awardNode.setData(data.finalAward?.awards ?? []);
  }
}

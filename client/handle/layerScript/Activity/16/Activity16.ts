/*
 * Lists the VIP gifts and guards the claim. The stage page does the listing and claiming; this
 * class turns the order of the awards round and stops a claim when a lower level's gift is already
 * taken.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { Allow } from '@game/common/data/centre';
import type { ActivityReply } from '../centre/CentrePage';
import type { StageClick } from '../stages/events';
import { StagePage } from '../stages/StagePage';

/** A gift a day for each VIP level. */
export class Activity16 extends StagePage {
  protected readonly claimEvent = ConstantVals.ACTIVITY16ITEMCLICK;
  protected readonly propInfoEvent = ConstantVals.SHOWACT16PROPINFO;

  /** Today's gift was claimed before the player rose to his level. */
  private get _bGet(): boolean {
    // At level 5, a claimed gift of stage 3 counts, but a claimed one of stage 5 does not.
    const vip = GameUtil.userInfo.newUserMemberOrder;
    return this._awardArray.some(({ stage, allow }) => stage < vip && allow === Allow.CLAIMED);
  }

  override fill(reply: ActivityReply): void {
    // The reversal works on a copy, so the reply keeps its own order.
    super.fill({ ...reply, award: reply.award.toReversed() });
  }

  override itemAwardGet(click: StageClick): void {
    if (this._bGet) tell('今日已领取Vip福利,请明日再来领取!');
    else super.itemAwardGet(click);
  }
}

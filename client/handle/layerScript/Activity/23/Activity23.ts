/*
 * Fills in the amount from the reply's `longVal`, taking the coupon wording when `couponText`
 * gives one and the money wording otherwise, and leads the go button to the mall for SCORE.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { bind, Label } from '@game/engine';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { couponText, moneyText } from '../centre/topUps';

/** A gift for each purchase of at least one amount. */
export class Activity23 extends DatedPage {
  scoreLab = bind(Label);

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    const money = Number(reply.longVal);
    const coupons = couponText(money, ' ');
    this.scoreLab.string = coupons ? `${coupons} ` : moneyText(money);
  }

  onClickGo(): void {
    GameUtil.openMallFor(PropId.SCORE);
  }
}

import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { parseJson } from '@game/common/parseJson';
import { bind, Label } from '@game/engine';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { couponText, inCoupons, moneyText } from '../centre/topUps';

/** The bean packs whose first purchase brings more. */
export class Activity22 extends DatedPage {
  scoreLab = bind(Label);
  tipsLab = bind(Label);
  /** JSON whose `left` lists the amounts that are still to be had, joined by commas. */
  buyLeft = '';

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    const amounts = reply.longVal.split(',').filter(Boolean).map(Number);
    this.scoreLab.string = amounts.map(money => `${couponText(money) ?? moneyText(money)} `).join('');
    this.tipsLab.string = reply.tips;
    this.buyLeft = reply.extInfo;
  }

  onClick(): void {
    const [first] = `${parseJson<{ left?: string }>(this.buyLeft)?.left ?? ''}`.split(',');
    GameUtil.openMallFor(PropId.SCORE, first && GameUtil.getTicketIsOpen() ? inCoupons(Number(first)) : first);
  }
}

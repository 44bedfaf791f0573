/*
 * Shows the awards of the day and claims them with one button. The reply's canAward decides both
 * how the button looks and what a click does, so the two agree.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type MyShopDayWelfarePageRes } from '@game/common/proto';
import { bind, Node, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity433Config, Activity433SubMsgMap, Activity433ViewEnum, hint, option } from './Activity433Data';

/** Today's awards, and one button for them. */
export class Activity433Sign extends EventPage<MyShopDayWelfarePageRes> {
  awards = bind(Node);
  signBtn = bind(Node);

  protected page = Activity433SubMsgMap[Activity433ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.MY_SHOP_SIGN_PAGE, CmdCode.MY_SHOP_MAIN_PAGE];

  /**
   * The greyed button still takes clicks and answers with a hint. The claim carries the day the
   * server named in its reply, not one from the client's clock.
   */
  onClick(): void {
    if (!this.data) return;
    if (this.data.canAward) void this.play(option(Activity433Config.OPT.SIGN, this.data.today));
    else hint(this.node, '今日已签到', 60);
  }

  protected initView({ awardShow, canAward }: MyShopDayWelfarePageRes): void {
    GameUtil.setAwardIconComponent(this.awards.children, awardShow);
    // The button consists of several pictures, and each is greyed or restored.
    for (const picture of this.signBtn.children) GameUtil.setButtonGray(picture.component(Sprite), !canAward);
  }
}

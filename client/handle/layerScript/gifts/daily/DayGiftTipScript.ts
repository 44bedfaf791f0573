/*
 * Fills two lines from the data that the daily list passes when it opens this tip, and offers a
 * way to top up.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label } from '@game/engine';

/** Tells which VIP level a daily pack needs, and how far away that is. */
export class DayGiftTipScript extends Component {
  upper = bind(Label);
  lower = bind(Label);

  override start(): void {
    const { price, needVip, needCharge } = PopDataLayer.of(this, ViewConstantVals.DAYGIFTTIP).data;
    // If one of the three is missing or 0, both labels keep the text they had, rather than showing
    // a sentence with a gap.
    if (!price || !needVip || !needCharge) return;
    this.upper.string = `购买${price}元礼包需要vip${needVip}`;
    this.lower.string = `再充值${PlatformAPI.instance.conversionMoneyAddMoneyName(needCharge)}即可到达vip${needVip}`;
  }

  onClickVip(): void {
    GameUtil.openTopUp();
    // Closes the daily list along with the tip, so neither stays open beside the top-up.
    closeViews(ViewConstantVals.DAYGIFT, ViewConstantVals.DAYGIFTTIP);
  }

  onClickSure(): void {
    closeViews(ViewConstantVals.DAYGIFTTIP);
  }
}

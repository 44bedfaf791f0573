/*
 * Looks the pack up and lets one question, whether coupons pay for it, decide both the wording of
 * the price and the coupon icon.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Label, Sprite } from '@game/engine';

/** Shows a pack's price in "ly/lb": in coupons, with the icon "ly/quan", or in the channel's money. */
export class TicketBtn extends ResourceKeepComponent {
  refreshInfo(packId: string, suffix?: string | null, addMoneyName = false): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    // For an unknown pack the label and the icon keep what they showed before.
    if (!pack) return;
    const platform = PlatformAPI.instance;
    const takesCoupons = GameUtil.getIsGiftCharge(packId);
    // With `addMoneyName` a coupon pack's price goes through the platform too, while its coupon
    // icon stays on.
    const price = takesCoupons && !addMoneyName ? pack.price : platform.conversionMoneyAddMoneyName(pack.price, packId);
    const icon = this.node.get('ly/quan', Sprite);
    icon.node.active = takesCoupons;
    this.node.get('ly/lb', Label).string = `${price}${suffix ?? ''}`;
    if (!takesCoupons && !suffix) platform.setDollarIcon(icon);
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    TicketBtn: TicketBtn;
  }
}

import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { type ClickEvent, Component, events } from '@game/engine';
import { type MallEntry, WingCommonConfig } from '../WingConstanVals';
import { cannonWingCommonFunc, gearIdOf, type PriceTag, showPrice } from './cannonWingCommonFunc';

const { buyTypeList, useId, cancelUseId } = WingCommonConfig;
const FOR_GOOD = 0;

/** The state buttons of a cannon or a wing, on its card or beside its details. They only raise the shop's events. */
export class GearButtons extends Component {
  /** What they are about. */
  entry?: MallEntry;
  /** How long a purchase is for. */
  days = FOR_GOOD;

  /** The buying button shows what a press on it costs. */
  showPrice(owner: ResourceKeepComponent, tag: PriceTag): void {
    const offer = cannonWingCommonFunc.getBuyShopInfo(this.entry?.exchangePrice, this.days);
    if (offer) showPrice(owner, tag, offer);
  }

  onClickBuy(event: ClickEvent): void {
    this.act(event, buyTypeList.buy);
  }

  onClickUse(event: ClickEvent): void {
    this.act(event, buyTypeList.use);
  }

  onClickCancelUse(event: ClickEvent): void {
    this.act(event, buyTypeList.cancelUse);
  }

  onClickExchange(event: ClickEvent): void {
    this.act(event, buyTypeList.exchange);
  }

  onClickGet(event: ClickEvent): void {
    this.act(event, buyTypeList.get);
  }

  onClickVip(event: ClickEvent): void {
    this.act(event, buyTypeList.vip);
  }

  /** `action` is a value of `buyTypeList`. What is to be worn becomes the quiet selection. */
  act({ target }: ClickEvent, action: number, entry = this.entry, days: number | string = this.days): void {
    GameUtil.unMadClick(target);
    if (!entry) return;
    const { id, originalId, jumpId } = entry;
    const isUse = action === buyTypeList.use;
    if (action === buyTypeList.exchange) WingCommonConfig.curSelectWingID = gearIdOf(entry);
    if (action === buyTypeList.buy) return events.emit(WingCommonConfig.notifyCannonWingBuy, id, days, { originalId });
    if (!isUse && action !== buyTypeList.cancelUse)
      return events.emit(WingCommonConfig.notifyCannonWingJump, action, jumpId);
    events.emit(WingCommonConfig.notifyWingUseOrCncel, isUse ? useId : cancelUseId, gearIdOf(entry));
    events.emit(WingCommonConfig.notifyClickWingCannonClick, id, id);
  }
}

/*
 * Writes the price of a chance into the tip as it starts, in the platform's own money. The price
 * comes as the view's data from Activity212Item. Confirming closes the tip before the top-up
 * opens; the other button just closes it.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';

/** Tells how a chance to make up a day is earned. */
export class Activity212SupplementTipScript extends ResourceKeepComponent {
  tipLab = bind(RichText);

  override start(): void {
    const price = PopDataLayer.of(this, ViewConstantVals.SUPPLEMENTTIP).data;
    // A price of 0 leaves the label with the text it already has.
    if (!price) return;
    const platform = PlatformAPI.instance;
    this.tipLab.string =
      `<color=#ffffff>单笔充值</c><color=#ffff00>${platform.conversionMoney(price)} </color>` +
      `<color=#ffffff>${platform.getMoneyName()}以上即可获得一次补签机会</c>`;
  }

  onClickSure(): void {
    this.onClickClose();
    GameUtil.openTopUp();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}

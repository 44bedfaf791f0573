/*
 * Fills the two labels of the frozen-account notice from the data that its pop-up was opened with,
 * then waits for a click. Either handler closes the notice, and the button whose choice is "1"
 * goes on to the customer service.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

const ASK_SERVICE = '1';

/** Tells a player why his account is frozen, and until when. */
export class AccountFreeze extends WebsocketComponent {
  time = bind(Label);
  reason = bind(Label);

  set FreezeTime(text: string) {
    this.time.string = text;
  }

  set FreezeReason(text: string) {
    this.reason.string = text;
  }

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.ACCOUNTFREEZE);
    // Without data both labels become empty, so no text from the layout stays behind.
    this.FreezeTime = data?.frozenTime ?? '';
    this.FreezeReason = data?.frozenReason ?? '';
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickBtnCb(_: unknown, choice: string): void {
    this.clickCloseCb();
    if (choice === ASK_SERVICE) void PopLayerManger.popView(ViewConstantVals.CUSTOMSERVICEVIEW);
  }
}

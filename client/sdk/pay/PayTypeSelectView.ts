/*
 * Shows the name and price of an order and passes the order on once the player has picked a way to
 * pay. The order comes from the data of the popup layer, and the choice is added to its parameters
 * as payType. It goes to callSdkPay and not to pay, which would start the purchase anew.
 */
import { bind, Component, Label } from '@game/engine';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { MySdk } from '../MySdk';
import { valuesOf, withParams } from './order';

/** Lets the player choose how to pay for the order that it was opened with. */
export class PayTypeSelectView extends Component {
  orderLabel = bind(Label);

  private get order() {
    return PopDataLayer.of(this, ViewConstantVals.PAYSELECTTYPEVIEW).data;
  }

  override onLoad(): void {
    const { order } = this;
    if (order) this.orderLabel.string = `${order.objName}  ${PlatformAPI.instance.setDollarFlag(order.price)}`;
  }

  wxClick(): void {
    this.payWith('wxPay');
  }

  aliClick(): void {
    this.payWith('aliPay');
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private payWith(payType: string): void {
    const { order } = this;
    if (order) MySdk.ins.callSdkPay(...valuesOf(withParams(order, { payType })));
    // Closes even when there was no order to pass on.
    this.closeClick();
  }
}

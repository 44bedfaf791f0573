import { bind, Component, Label } from '@game/engine';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { MySdk } from '../MySdk';
import { valuesOf, withParams, type Order } from './order';

/** Lets the player choose how to pay for the order that it was opened with. */
export class PayTypeSelectView extends Component {
  orderLabel = bind(Label);

  override onLoad(): void {
    const order = PopDataLayer.of<Order | undefined>(this).data;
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
    const order = withParams(PopDataLayer.of<Order>(this).data, { payType });
    MySdk.ins.callSdkPay(...valuesOf(order));
    this.closeClick();
  }
}

/*
 * Fills one row of the payment list from one payment record.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import type { ChargeRecord } from '@game/common/data/records';
import { bind, Component, Label } from '@game/engine';

/** One past payment. */
export class MallChargeRecordItemScript extends Component {
  orderLab = bind(Label);
  timeLab = bind(Label);
  moneyLab = bind(Label);
  statusLab = bind(Label);

  show({ OrderID, ApplyDate, OrderAmount, status }: ChargeRecord): void {
    this.orderLab.string = OrderID;
    this.timeLab.string = ApplyDate;
    // The amount is made a number for the platform's conversion; the other three fields show just
    // as they came.
    this.moneyLab.string = PlatformAPI.instance.conversionMoneyAddMoneyName(Number(OrderAmount));
    this.statusLab.string = status;
  }
}

import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Order } from './order';

export interface OrderTipData {
  /** 1 waits for the goods; 2 and 3 offer to wait again, and 4 the customer service. */
  type?: number;
  /** Unless it is 0, the back key closes nothing meanwhile. */
  nShowCnt?: number;
  /** Seconds to wait; without them it waits until it is closed. */
  nShowTime?: number;
}

export const views = viewsIn('/fish/mall/payView', {
  PAYWEBVIEWNEW: typed<string>('webviewPrefab'),
  PAYWEBVIEW: typed<string>('payWebView'),
  PAYSELECTTYPEVIEW: typed<Order | undefined>('paySelectTypeView'),
  SENDORDERTIP: 'sendOrderTip',
  MALLGETORDERTIP: typed<OrderTipData | undefined>('mallGetOrderTip'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Order } from './order';

export const views = viewsIn('/fish/mall/payView', {
  PAYWEBVIEWNEW: typed<string>('webviewPrefab'),
  PAYWEBVIEW: typed<string>('payWebView'),
  PAYSELECTTYPEVIEW: typed<Order | undefined>('paySelectTypeView'),
  SENDORDERTIP: 'sendOrderTip',
  MALLGETORDERTIP: 'mallGetOrderTip',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

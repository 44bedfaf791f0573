import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/mall/payView', {
  PAYWEBVIEWNEW: 'webviewPrefab',
  PAYWEBVIEW: 'payWebView',
  PAYSELECTTYPEVIEW: 'paySelectTypeView',
  SENDORDERTIP: 'sendOrderTip',
  MALLGETORDERTIP: 'mallGetOrderTip',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Sample data for opening the payment views on their own, without a real order.
 */
import type { Samples } from '@game/assets/Sample';
import { views } from '@game/client/sdk/pay/views';

const PAGE = '/dev.html';

/**
 * The two order samples open the same view and differ in type: 1 comes with a show time of 15, 4
 * without one.
 */
export const samples: Samples = {
  payTypes: { view: views.PAYSELECTTYPEVIEW, data: () => ({ objName: '首充礼包', price: 6, otherOrderParams: '' }) },
  orderWaiting: { view: views.MALLGETORDERTIP, data: () => ({ type: 1, nShowCnt: 1, nShowTime: 15 }) },
  orderLate: { view: views.MALLGETORDERTIP, data: () => ({ type: 4, nShowCnt: 1 }) },
  payPage: { view: views.PAYWEBVIEW, data: () => PAGE },
  payPageWithLinks: { view: views.PAYWEBVIEWNEW, data: () => PAGE },
};

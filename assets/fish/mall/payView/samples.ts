import type { Samples } from '@game/assets/Sample';
import { views } from '@game/client/sdk/pay/views';

export const samples: Samples = {
  payTypes: { view: views.PAYSELECTTYPEVIEW, data: () => ({ objName: '首充礼包', price: 6, otherOrderParams: '' }) },
};

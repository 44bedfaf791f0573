import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  bank: { scenario: 'bank', view: ViewConstantVals.BANK },
  safeCode: { scenario: 'safeCode', view: ViewConstantVals.SAFECODELAYER },
  gameBank: { scenario: 'savings', view: ViewConstantVals.GAMEBANK, data: () => 50_000 },
  savingsForPrice: {
    scenario: 'savings',
    view: ViewConstantVals.GAMEBANK,
    data: () => ({ bankScore: 50_000, price: 12_345 }),
  },
};

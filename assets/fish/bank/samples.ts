/*
 * Lists the bank views that can be shown as samples, pairing each with a scenario and, for the
 * savings view, with data to open it.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { SAVINGS_ADVICE } from '@game/common/savingsAdvice';
import { markedBeans } from '@game/common/markedBeans';

export const samples: Samples = {
  bank: { scenario: 'bank', view: ViewConstantVals.BANK },
  safeCode: { scenario: 'safeCode', view: ViewConstantVals.SAFECODELAYER },
  gameBank: { scenario: 'savings', view: ViewConstantVals.GAMEBANK, data: () => 50_000 },
  savingsForPrice: {
    scenario: 'savings',
    view: ViewConstantVals.GAMEBANK,
    // The same view gets a bare number in the entry above, here an object that adds a reason.
    data: () => ({ bankScore: 50_000, reason: `进入万炮房需要携带${markedBeans(1_000_000)}幸运豆，${SAVINGS_ADVICE}` }),
  },
};

/*
 * Maps sample names to the customer service views they show, with the same scenario for each
 * entry.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  service: { scenario: 'safeCode', view: ViewConstantVals.CUSTOMSERVICEVIEW },
  serviceChat: { scenario: 'safeCode', view: ViewConstantVals.CUSTOMSERVICE800VIEW },
  machineLock: {
    scenario: 'safeCode',
    view: ViewConstantVals.CUSTOMSERVICELOCK,
    // A function, so each call builds a fresh object.
    data: () => ({ bindPhone: '138****0000', expire: 45 }),
  },
};

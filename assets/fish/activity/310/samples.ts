/*
 * Registers one sample, which opens the activity view at type 310 under scenario '310'.
 */
import type { Samples } from '@game/assets/Sample';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  welfareExchange: { scenario: '310', show: () => open(ViewConstantVals.ACTIVITY, { type: 310 }) },
};

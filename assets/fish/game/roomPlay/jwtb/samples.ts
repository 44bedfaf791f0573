/*
 * Pairs the hunt's result view with a fixed total of 68,000.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The data is a bare number, not an object.
 */
export const samples: Samples = { huntResult: { view: ViewConstantVals.JUWUTANBAO_RESULT, data: () => 68_000 } };

/*
 * Lists a sample for each of the event's four views, with the data that its opener would pass.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

/**
 * The data comes from functions, so a sample builds a new object whenever its data is asked for.
 */
export const samples: Samples = {
  collect: { scenario: '233', view: ViewConstantVals.COLLECTFIGHTVIEW },
  collectCount: { view: ViewConstantVals.COLLECTTIPSVIEW, data: () => ({ itemId: PropId.LOCK, canComposeCount: 4 }) },
  collectShort: { view: ViewConstantVals.COLLECTTIPSERRORVIEW, data: () => ({ errType: 2, roomId: 100 }) },
  collectRules: { view: ViewConstantVals.COLLECTRULEVIEW, data: () => ({ strRule: '1. 每个渔场掉落一种材料。' }) },
};

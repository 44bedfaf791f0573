/*
 * Opens the pass and its task list, both under the same scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  gamePass: { scenario: '407', view: ViewConstantVals.GAMEPASSCARD },
  gamePassTasks: { scenario: '407', view: ViewConstantVals.GAMEPASSTASK },
};

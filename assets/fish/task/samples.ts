/*
 * Registers a sample that opens the task view with the hallTasks scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { tasks: { scenario: 'hallTasks', view: ViewConstantVals.TASK } };

/*
 * Offers the returning player's window as a sample scene.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  playerReturn: { scenario: '11', view: ViewConstantVals.PLAYERRETURN },
};

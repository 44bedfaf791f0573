/*
 * Lists the escort view as a sample, which opens in the Game scene with a room number.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  escort: { scenario: 'escort', scene: 'Game', room: 701, view: ViewConstantVals.SEASON_1_ESCORTCARGO },
};

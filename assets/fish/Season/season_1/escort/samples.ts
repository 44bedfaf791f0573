/*
 * Registers one sample, the escort's view, opened over a game room in the escort scenario.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const inRoom: Sample = { scenario: 'escort', scene: 'Game', room: 701 };

export const samples: Samples = { escort: { ...inRoom, view: ViewConstantVals.SEASON_1_ESCORTCARGO } };

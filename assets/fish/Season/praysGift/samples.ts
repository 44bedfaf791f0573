/*
 * Lists sample states of the temple: the room by itself, and the views opened over it or alone.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The base for three of the samples; the views spread it and add their own `view`, so a change of
 * room reaches all three.
 */
const inRoom: Sample = { scenario: 'temple', scene: 'Game', room: 701 };

/**
 * The rules need no room, but they take their text from `data`.
 */
export const samples: Samples = {
  seasonOneRoom: inRoom,
  temple: { ...inRoom, view: ViewConstantVals.SEASON_1_PRAYSGIFT },
  templeRank: { ...inRoom, view: ViewConstantVals.SEASON_1_PRAYSGIFTRANK },
  templeRule: { view: ViewConstantVals.SEASON_1_PRAYSGIFTRULE, data: () => ({ str: '祈福规则' }) },
};

/*
 * Lists the sample states in which the god war's views can be opened, built on one room per camp.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const odins: Sample = { scenario: 'godWar1', scene: 'Game', room: 1101 };
const zeuses: Sample = { scenario: 'godWar2', scene: 'Game', room: 1102 };

/**
 * The spread supplies scenario, scene and room, and an entry adds its view. The first two have
 * none and so name just the room.
 */
export const samples: Samples = {
  godWarRoom1: odins,
  godWarRoom2: zeuses,
  godWarMain1: { ...odins, view: ViewConstantVals.GODWAR_MAINVIEW },
  godWarMain2: { ...zeuses, view: ViewConstantVals.GODWAR_MAINVIEW },
  godWarRule: { ...odins, view: ViewConstantVals.GODWAR_RULE, data: () => '捕鱼积累积分' },
  godWarTask: { ...odins, view: ViewConstantVals.GODWAR_TASK },
  godWarToken: { ...zeuses, view: ViewConstantVals.GODWAR_TOKEN },
};

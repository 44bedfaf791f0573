/*
 * Lists the states in which the season's views can be shown as samples, each with the scene and
 * data that it needs.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Season6DataConfig } from '@game/client/handle/Season/season_6/season6Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { CHOOSE, GIFT, JNMJ_RULE, NOTIFY, RANK, RULE } = Season6DataConfig.SubViewConfig;
/**
 * Spread first in a sample, so that what follows can replace a part of it, as silkBags does with
 * the scenario.
 */
const inRoom: Sample = { scenario: 'campMarch', scene: 'Game', room: 701 };

export const samples: Samples = {
  seasonSixRoom: inRoom,
  campMarch: { ...inRoom, view: ViewConstantVals.SEASON_6_MAIN },
  campMarchRank: { ...inRoom, view: RANK, data: () => ({ camp: 3 }) },
  campMarchGifts: { ...inRoom, view: GIFT },
  campMarchNotice: { view: NOTIFY, data: () => ({ camp: 3, city: 6 }) },
  campMarchRule: { view: RULE, data: () => '规则' },
  fourCamps: { scenario: 'season6', scene: 'Game', room: 701, view: CHOOSE },
  silkBags: { ...inRoom, scenario: 'silkBags', view: ViewConstantVals.SEASON_6_JNMJ },
  silkBagRule: { view: JNMJ_RULE, data: () => '规则' },
};

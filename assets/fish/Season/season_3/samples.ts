/*
 * Lists the season's screens as samples, each with the view to open and the scene or data it
 * needs.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Season3DataConfig } from '@game/client/handle/Season/season_3/season3Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const inRoom: Sample = { scenario: 'threeVisits', scene: 'Game', room: 701 };
const { Season3Rule, Season3SgmlRank, Season3SgmlRule } = Season3DataConfig.viewConfig;

/**
 * Spreading inRoom gives a sample the game scene, room and scenario, and the view is then added on
 * top. The two rule screens go without a room and get their text from a data function.
 */
export const samples: Samples = {
  seasonThreeRoom: inRoom,
  trigrams: { ...inRoom, view: ViewConstantVals.SEASON_3_GIFT },
  trigramRule: { view: Season3Rule, data: () => '规则' },
  threeVisits: { ...inRoom, view: ViewConstantVals.SEASON_3_SGMLMAIN },
  visitsRank: { ...inRoom, view: Season3SgmlRank },
  visitsRule: { view: Season3SgmlRule, data: () => '规则' },
};

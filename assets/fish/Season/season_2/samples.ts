/*
 * Lists the season's views as samples. Most open over room 701 of the drinks scenario, and
 * seasonTwoRoom shows that room with no view named.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { SeasonTwoData } from '@game/client/handle/Season/season_2/seasonTwoData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const inRoom: Sample = { scenario: 'drinks', scene: 'Game', room: 701 };
const { Season2DrinkRank, Season2DrinkRule, Season2KHLRule } = SeasonTwoData.viewConfig;

/**
 * The two rule views name no room, as they do not spread inRoom.
 */
export const samples: Samples = {
  seasonTwoRoom: inRoom,
  drink: { ...inRoom, view: ViewConstantVals.SEASON_2_DRINK },
  drinkRank: { ...inRoom, view: Season2DrinkRank },
  drinkRule: { view: Season2DrinkRule, data: () => '' },
  feast: { ...inRoom, view: ViewConstantVals.SEASON_2_KUAIHUOLIN },
  feastRule: { view: Season2KHLRule },
};

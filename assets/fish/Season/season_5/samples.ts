/*
 * Lists the states in which the season's views can be shown as samples. An entry names a scenario,
 * a scene or a view as far as it needs them; the rule view does with a text alone. Entries inside
 * the room share their base through inRoom, which the straw boat entries extend with a view.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { CCJJ, HALL_ROOM, RULE, SEASON_5_RANK } = Season5Config.SubViewConfig;
/**
 * Returns a new object for each call, and the entries that need a view spread it and add theirs.
 */
const inRoom = (scenario: string): Sample => ({ scenario, scene: 'Game', room: 701 });

export const samples: Samples = {
  campHallChoice: { scenario: 'season5', scene: 'Hall', view: HALL_ROOM },
  campHall: { scenario: 'redCliffs', scene: 'Hall', view: HALL_ROOM },
  campHallWei: { scenario: 'redCliffsWei', scene: 'Hall', view: HALL_ROOM },
  seasonFiveRoom: inRoom('redCliffs'),
  strawBoats: { ...inRoom('redCliffs'), view: CCJJ },
  strawBoatsWei: { ...inRoom('redCliffsWei'), view: CCJJ },
  strawBoatRank: { ...inRoom('redCliffs'), view: SEASON_5_RANK },
  strawBoatRule: { view: RULE, data: () => '规则' },
  fireShips: { ...inRoom('fireShips'), view: ViewConstantVals.SEASON_5_FIRESHIP },
};

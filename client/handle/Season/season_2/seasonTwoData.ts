/*
 * Groups the second season's view settings by folder, so that callers reach them through one
 * shared viewConfig.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const SeasonTwoData = {
  viewConfig: {
    ...viewsIn('fish/Season/season_2/xzdy', {
      Season2DrinkRank: 'season_drinkRank',
      Season2DrinkRule: typed<string>('season_drinkRule'),
    }),
    ...viewsIn('fish/Season/season_2/khl', { Season2KHLRule: 'khl_rule' }),
  },
};

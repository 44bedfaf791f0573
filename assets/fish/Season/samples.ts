import type { Samples } from '@game/assets/Sample';
import { SeasonActConfig, SeasonOneActEnum } from '@game/client/handle/Season/season_1/SeasonOneData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { SEASON_ZHANLIN, SEASON_CHALLENGE } = SeasonOneActEnum;

/** The centre of a season, on one of its tabs. */
const centre = (id: number, tab: SeasonOneActEnum) => ({
  view: ViewConstantVals.SEASON_1_ENTRANCE,
  data: () => tab,
  scenario: `season${id}`,
  scene: 'Hall',
});

export const samples: Samples = {
  seasonPass: centre(1, SEASON_ZHANLIN),
  seasonTasks: centre(3, SEASON_CHALLENGE),
  seasonPropTips: { view: SeasonActConfig.SEASON_USE_PROP_TIPS },
};

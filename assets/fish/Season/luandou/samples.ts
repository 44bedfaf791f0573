/*
 * Lists the melee's views with the data each is opened with, three of them on the campMelee
 * scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { SeasonLuanDouConfig } from '@game/client/handle/Season/season_1/SeasonLuanDouConfig';
import { SeasonOneActEnum } from '@game/client/handle/Season/season_1/SeasonOneData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { Cult, RANK, RULE } = SeasonLuanDouConfig.SubView;

export const samples: Samples = {
  melee: {
    scenario: 'campMelee',
    scene: 'Hall',
    view: ViewConstantVals.SEASON_1_ENTRANCE,
    // The view is the season's entrance, so the data has to say which activity it should show.
    data: () => SeasonOneActEnum.SEASON_SGLD,
  },
  meleeTraining: { scenario: 'campMelee', view: Cult, data: () => ({ heroID: 8 }) },
  meleeRank: { scenario: 'campMelee', view: RANK, data: () => ({ camp: 2, state: 1 }) },
  meleeRule: { view: RULE, data: () => '1. 加入魏、蜀、吴其中一个阵营，与同阵营的玩家一起培养武将。' },
};

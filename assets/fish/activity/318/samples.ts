/*
 * Readies the lottery view of scenario 318: one icon entry per cannon goes into the shared
 * activity icon list, then the view gets the first cannon's type.
 */
import type { Samples } from '@game/assets/Sample';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { LOTTERY_CANNONS } from '@game/common/data/lotteryCannons';
import { buildProto } from '@game/common/proto';

export const samples: Samples = {
  act318: {
    scenario: '318',
    view: ViewConstantVals.BIGAWARDLOTTERY,
    data() {
      // The list must have at least one cannon, since the next line reads its first element.
      GameUtil._activityIconList = LOTTERY_CANNONS.map(({ type }) => buildProto.LoginServerSideIcon.create({ type }));
      return { type: LOTTERY_CANNONS[0].type };
    },
  },
};

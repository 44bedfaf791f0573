/*
 * Previews the gift window on the fifth day and the award popup with two gifts, whose list is
 * built anew on each call.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';

export const samples: Samples = {
  sevenDays: { scenario: 'fifthDay', view: ViewConstantVals.NEWUSERSEVENDAYGIFT },
  firstDayGift: {
    loggedIn: true,
    view: ViewConstantVals.SEVENDAYGIFTAWARDANI,
    data: () => ({ awardList: [score(10_000), { id: PropId.LOCK, count: 5 }], gameRoomID: 10 }),
  },
};

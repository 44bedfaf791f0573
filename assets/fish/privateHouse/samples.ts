/*
 * Sets up sample states of the private-room views, each with the view to open and, for some, the
 * data to open it with.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

/**
 * The last two open the same view: flag 1 carries the name as nickname, flag 2 as applyinfo.
 */
export const samples: Samples = {
  houseCreation: { scenario: 'privateRooms', view: Views.PRIVATEHOUSEVIEW },
  houseOwned: {
    loggedIn: true,
    view: Views.PRIVATEHOUSCREATESUCESSTIPS,
    data: () => ({ roomNumber: 204_816, cannon: '100,1000', remainTime: 30 }),
  },
  houseCopy: {
    view: Views.PRIVATEHOUSEINVITEDVIEWCOPY,
    // Finished text, unlike houseOwned, which passes a numeric room number and time and a range
    // joined by a comma.
    data: () => ({ roomId: '204816', multiple: '100~1000倍', time: '30分钟' }),
  },
  houseInvitation: { view: Views.PRIVATEHOUSEPOPAPPLAY, data: () => ({ flag: 1, resp: { nickname: '小海豚' } }) },
  houseKnock: { view: Views.PRIVATEHOUSEPOPAPPLAY, data: () => ({ flag: 2, resp: { applyinfo: '小海豚' } }) },
};

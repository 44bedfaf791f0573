/*
 * Describes how to open the invitation views with example content. Some name a shared scenario,
 * others hand over data, and the share gift prepares global state first.
 */
import type { Samples } from '@game/assets/Sample';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * Four of the samples share this scenario, so a change to it shows in each of them.
 */
const scenario = 'invitations';

function offerShareGift(): void {
  // Object.assign replaces these two fields and leaves the rest of the global data as it was.
  // Nothing here puts them back afterwards.
  Object.assign(GameUtil.globalDataInfo, { _shareGiftAward: [{ id: -1, cnt: 2000 }], bShowShareGiftLayer: true });
}

export const samples: Samples = {
  invitations: { scenario, view: ViewConstantVals.INVITEGIFT },
  invitedToday: { scenario, view: ViewConstantVals.INVITEGIFTDETAIL },
  invitedInAll: { scenario, view: ViewConstantVals.INVITEGIFTCONT },
  invitationRecords: { scenario, view: ViewConstantVals.INVITEGIFTRECORD },
  inviter: {
    view: ViewConstantVals.INVITEGIFTINVITERDETAIL,
    // A function gives a fresh object at every call, so a view that changes its data does not
    // spoil the next one.
    data: () => ({ name: '浪里白条', id: '900001', code: '900001' }),
  },
  invitationRules: {
    view: ViewConstantVals.INVITEGIFTRULE,
    data: () => ({ ruleStr: '1. 好友绑定您的邀请码，即为邀请成功。' }),
  },
  shareGift: { loggedIn: true, view: ViewConstantVals.SHAREGIFT, data: offerShareGift },
};

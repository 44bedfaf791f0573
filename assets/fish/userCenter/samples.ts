/*
 * Lists sample openings of views, each with a view and, where needed, a scenario and the data it
 * opens with. Data is given as a function, so it is worked out when called and not when this
 * module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';

const { USERCENTER, CHANGENAME, BINDINGPHONE, BINDINGPHONESUCC, LEVELANDVIPINT } = ViewConstantVals;

/**
 * Spreading a view's constants and replacing `path` keeps its other settings while pointing it at
 * a different layout.
 */
export const samples: Samples = {
  userCenter: { scenario: 'bindPhone', view: USERCENTER },
  personalData: { scenario: 'bindPhone', view: { ...USERCENTER, path: 'fish/userCenter/personalData' } },
  changeName: { view: CHANGENAME, data: () => 10_000 },
  bindPhone: { scenario: 'bindPhone', view: BINDINGPHONE },
  boundPhone: { scenario: 'safeCode', view: BINDINGPHONESUCC },
  levelTables: { scenario: 'profile', view: LEVELANDVIPINT },
  settingSwitches: { view: { ...ViewConstantVals.SETTINGVIEW, path: 'fish/userCenter/settingSwitches' } },
  survey: { scenario: '214', view: ViewConstantVals.WENJUANCHECKVIEW },
  giving: {
    scenario: 'giving',
    view: ViewConstantVals.THANKLAYER,
    // Takes the first item marked as bonding; if the catalogue had none, the call would throw.
    data: () => ({ itemID: CATALOGUE.find(({ bonding }) => bonding)!.id, cnt: 10 }),
  },
  givingConfirmed: {
    view: ViewConstantVals.THANKINFOLAYER,
    // `count` is text here while `leftCount` is a number.
    data: () => ({ id: '10002', name: '快乐的海豚', propName: '青铜弹头', count: '3', leftCount: 7 }),
  },
};

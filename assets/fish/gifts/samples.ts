import type { Samples } from '@game/assets/Sample';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';

export const samples: Samples = {
  dayGift: { scenario: '113', view: Views.DAYGIFT },
  dayGiftTip: { view: Views.DAYGIFTTIP, data: () => ({ price: 30, needVip: 3, needCharge: 70 }) },
  goodLuckGift: { scenario: '235', view: Views.GOODLUCKGIFTLAYERSCRIPT, data: () => ({ type: 235, id: 235 }) },
  seaGodGift: { scenario: '236', view: Views.SEAGODGIFTLAYERSCRIPT, data: () => ({ type: 236, id: 236 }) },
  investmentPlan: { scenario: '237', view: Views.INVESTMENTPLANVIEW },
  onlineAward: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: Views.ONLINEAWARD },
  assistance: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: Views.assistanceMainView },
  bankruptcyGift: {
    loggedIn: true,
    view: Views.BANKRUPTCYVIEW,
    data: () => ({ liBaoId: 'DJ_104', price: 3, items: [score(30_000), score(6000)] }),
  },
  onlineAwardGet: { view: Views.ONLINEAWARDGET, data: () => ({ award: score(3000) }) },
};

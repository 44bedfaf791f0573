/*
 * Lists the gift pages as samples, each with the state it is opened in and the data it is shown
 * with. An entry either names a view, with an optional `data` function, or has a `show` function
 * that opens the page itself. Some entries also write to GameUtil.globalDataInfo, which is shared
 * state and keeps the values afterwards.
 */
import type { Samples } from '@game/assets/Sample';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { TeHuilLiBaoBtn } from '@game/client/handle/Game/btn/TeHuilLiBaoBtn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';

/**
 * Shared by three samples. newUserGift returns this same array for both today and tomorrow.
 */
const GIFT = [score(80_000), { id: PropId.DIAMOND, count: 20 }, { id: PropId.LOCK, count: 5 }];

export const samples: Samples = {
  dayGift: { scenario: '113', view: Views.DAYGIFT },
  dayGiftTip: { view: Views.DAYGIFTTIP, data: () => ({ price: 30, needVip: 3, needCharge: 70 }) },
  goodLuckGift: { scenario: '235', view: Views.GOODLUCKGIFTLAYERSCRIPT, data: () => ({ type: 235, id: 235 }) },
  seaGodGift: { scenario: '236', view: Views.SEAGODGIFTLAYERSCRIPT, data: () => ({ type: 236, id: 236 }) },
  investmentPlan: { scenario: '237', view: Views.INVESTMENTPLANVIEW },
  onlineAward: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: Views.ONLINEAWARD },
  relief: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: Views.JIUJIJIN },
  assistance: { loggedIn: true, scene: ConstantVals.GAMESCENENAME, view: Views.assistanceMainView },
  bankruptcyGift: {
    loggedIn: true,
    view: Views.BANKRUPTCYVIEW,
    data: () => ({ liBaoId: 'DJ_104', price: 3, items: [score(30_000), score(6000)] }),
  },
  firstRecharge: { scenario: '346', view: Views.FIRSTRECHARGE },
  firstRechargeTwo: { scenario: 'firstChargeForMoney', show: () => void GameUtil.popFirstChargeGiftView() },
  firstRechargeLoginAward: {
    loggedIn: true,
    view: Views.FIRSTRECHARGELOGINAWARD,
    // `extInfo` is JSON text inside the response, not an object, so it must stay parseable; here
    // totalDay is 5 and nowDay is 2.
    data: () => ({ resp: { awards: GIFT, extInfo: '{"totalDay":5,"nowDay":2}' } }),
  },
  monthCard: { scenario: '110', view: Views.MONTHCARD },
  monthCardUse: {
    scenario: 'cardGreetings',
    view: Views.MONTHCARDUSE,
    // The card travels through the global monthUseData, a list with one entry, and not through the
    // return value, which is just 0. The awards become a map from prop id to count, so if GIFT
    // held an id twice, only the last count would remain.
    data() {
      const award = Object.fromEntries(GIFT.map(({ id, count }) => [id, count]));
      const card = { itemId: PropId.MONTH_CARD, isUse: 1, daysRemaining: 29, award };
      GameUtil.globalDataInfo.monthUseData = [{ ...card, wingAddonRatio: 0.1, wingAddonScore: 8000 }];
      return 0;
    },
  },
  timeLimitSale: { scenario: '101', view: Views.TIMELIMITSALE },
  timeLimitSaleRow: {
    scenario: '101',
    // `path` has to come after the spread to replace the view's own. The spread makes a new
    // object, so the shared view entry stays as it was.
    show: () => open({ ...Views.TIMELIMITSALE, path: 'fish/gifts/timeLimitSaleRow' }),
  },
  specialDiscount: { scenario: '311', show: () => open(Views.ACTIVITY, { type: 311 }) },
  roomOffers: {
    loggedIn: true,
    scene: ConstantVals.GAMESCENENAME,
    // The order matters: the icons are stored before activityIconInfoResp is called, and the wait
    // comes before movePanel needs the gift node's component. If the canvas holds no
    // GameButtonLayer, the optional chaining skips the remaining steps.
    async show(canvas) {
      const icons = [347, 349, 350].map(type => buildProto.LoginServerSideIcon.create({ type }));
      GameUtil.globalDataInfo.leftActShowInGame = icons;
      const layer = canvas.getComponentInChildren(GameButtonLayer);
      layer?.activities.activityIconInfoResp();
      await layer?.wait(1);
      await layer?._347GiftNode.component(TeHuilLiBaoBtn).movePanel();
    },
  },
  newUserGift: {
    loggedIn: true,
    view: Views.NEWUSERGIFT,
    data: () => ({ todayAward: GIFT, tomorrowAward: GIFT, gameRoom: '' }),
  },
  tomorrowLoginAward: { scenario: 'secondDay', view: Views.TOMORROWLOGINAWARD },
  onlineAwardGet: { view: Views.ONLINEAWARDGET, data: () => ({ award: score(3000) }) },
};

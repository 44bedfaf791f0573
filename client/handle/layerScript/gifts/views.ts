import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/gifts', {
  assistanceMainView: 'assistanceMainView',
  BANKRUPTCYVIEW: 'bankruptcyView',
  DAYGIFT: 'dayGift',
  DAYGIFTTIP: 'dayGiftTip',
  FIRSTRECHARGE: 'firstRecharge',
  FIRSTRECHARGELOGINAWARD: 'firstRechargeLoginAward',
  GOODLUCKGIFTLAYERSCRIPT: 'goodLuckGiftLayer',
  INVESTMENTPLANVIEW: 'investmentPlanView',
  JIUJIJIN: 'jiujijin',
  MONTHCARD: 'monthCard',
  MONTHCARDUSE: 'monthCardUse',
  NEWUSERGIFT: 'newUserGift',
  NEWUSERSEVENDAYGIFT: 'newUserSevenDayGift',
  ONLINEAWARD: 'onlineAward',
  ONLINEAWARDGET: 'onlineAwardGet',
  PLAYERRETURN: 'playerReturn',
  SEAGODGIFTLAYERSCRIPT: 'seaGodGiftLayer',
  SEVENDAYGIFTAWARDANI: 'sevenDayGiftAwardAni',
  TIMELIMITSALE: 'timeLimitSale',
  TOMORROWLOGINAWARD: 'tomorrowLoginAward',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award } from '@game/common/data/props';

/** The type of the icon that was pressed, and its activity's id. */
interface IconData {
  type: number;
  id?: number;
}

export const views = viewsIn('fish/gifts', {
  assistanceMainView: 'assistanceMainView',
  BANKRUPTCYVIEW: typed<{ liBaoId: string; price: number; items: readonly { count: number }[] } | undefined>(
    'bankruptcyView',
  ),
  DAYGIFT: 'dayGift',
  DAYGIFTTIP: typed<{ price: number; needVip: number; needCharge: number }>('dayGiftTip'),
  FIRSTRECHARGE: 'firstRecharge',
  FIRSTRECHARGELOGINAWARD: 'firstRechargeLoginAward',
  GOODLUCKGIFTLAYERSCRIPT: typed<IconData>('goodLuckGiftLayer'),
  INVESTMENTPLANVIEW: 'investmentPlanView',
  JIUJIJIN: 'jiujijin',
  MONTHCARD: 'monthCard',
  MONTHCARDUSE: 'monthCardUse',
  NEWUSERGIFT: 'newUserGift',
  ONLINEAWARD: 'onlineAward',
  ONLINEAWARDGET: typed<{ award?: Award } | undefined>('onlineAwardGet'),
  SEAGODGIFTLAYERSCRIPT: typed<IconData>('seaGodGiftLayer'),
  TIMELIMITSALE: 'timeLimitSale',
  TOMORROWLOGINAWARD: 'tomorrowLoginAward',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

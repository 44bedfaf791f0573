import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award } from '@game/common/data/props';
import type { LoginAwardItem } from '@game/common/proto';

/** The type of the icon that was pressed, and its activity's id. */
interface IconData {
  type: number;
  id?: number;
}

export const views = viewsIn('fish/gifts', {
  assistanceMainView: 'assistanceMainView',
  BANKRUPTCYVIEW: typed<{ liBaoId: string; price: number; items: readonly Award[] } | undefined>('bankruptcyView'),
  /** The flag tells that a room offers it by itself. No queue waits for it. */
  DAYGIFT: typed<{ unLockPopViewList: boolean } | undefined>('dayGift'),
  DAYGIFTTIP: typed<{ price: number; needVip: number; needCharge: number }>('dayGiftTip'),
  /** The hall offers it by itself, perhaps just as the player asks for it. */
  FIRSTRECHARGE: typed<{ isPopMall?: boolean } | undefined>('firstRecharge'),
  FIRSTRECHARGELOGINAWARD: typed<{ resp?: LoginAwardItem } | undefined>('firstRechargeLoginAward'),
  GOODLUCKGIFTLAYERSCRIPT: typed<IconData>('goodLuckGiftLayer'),
  INVESTMENTPLANVIEW: 'investmentPlanView',
  JIUJIJIN: 'jiujijin',
  MONTHCARD: 'monthCard',
  /** Its data is the card's place in `monthUseData`. */
  MONTHCARDUSE: typed<number>('monthCardUse'),
  NEWUSERGIFT: typed<{ todayAward: readonly Award[]; tomorrowAward: readonly Award[]; gameRoom: string }>(
    'newUserGift',
  ),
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

import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award } from '@game/common/proto';

export const views = viewsIn('fish/xinshoulibao', {
  /** With `bBack`, it reminds a player who is leaving of tomorrow's gift. */
  NEWUSERSEVENDAYGIFT: typed<{ bBack: boolean } | undefined>('newUserSevenDayGift'),
  SEVENDAYGIFTAWARDANI: typed<{ awardList: readonly Award[]; gameRoomID: number } | undefined>('sevenDayGiftAwardAni'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Birthday } from '@game/client/handle/hall/rewards/HappyBirthDayScript';
import type { CentreData } from './centre/ActivityLayerScript';

/** The activity centre, and the views that belong to no numbered event. An event has its own `<number>/views.ts`. */
export const views = viewsIn('fish/activity', {
  ACTIVITY: typed<CentreData | undefined>('centre/activityCentre'),
  ACT212RULETIP: 'act212RuleTip',
  ADDICONTODESK: '242/addIconToDesk',
  GUANZHUYOULI: '500/followView',
  NEWPLAYERTHREEGIFT: 'newPlayerThreeGift',
  NQDPSVIEW: 'nqdpsView',
  REDPACKETRULETIP: 'redPacketRuleTip',
  SUPPLEMENTTIP: typed<number | undefined>('supplementTip'),
  HAPPYBIRTHDAYVIEW: typed<Birthday | undefined>('happyBirthdayView'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

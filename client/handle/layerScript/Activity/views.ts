import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Birthday } from '@game/client/handle/hall/rewards/HappyBirthDayScript';

/** The activity centre, and the views that belong to no numbered event. An event has its own `<number>/views.ts`. */
export const views = {
  ...viewsIn('fish/activity', {
    ACTIVITY: { file: 'activityCentre', singleton: true },
    ACT212RULETIP: 'act212RuleTip',
    GUANZHUYOULI: 'guanzhuYouli',
    NEWPLAYERTHREEGIFT: 'newPlayerThreeGift',
    NQDPSVIEW: 'nqdpsView',
    PROMISETREE: 'promiseTree',
    PROMISETREEOPENWISH: 'promiseTreeOpenWish',
    PROMISETREERESET: 'promiseTreeReset',
    PROMISETREERULE: 'promiseTreeRule',
    QINLAOZHIFURANKVIEW: 'qinlaoZhifuRankView',
    QINLAOZHIFUVIEW: 'qinlaoZhifuView',
    REDPACKETRULETIP: 'redPacketRuleTip',
    SUPPLEMENTTIP: 'supplementTip',
    HAPPYBIRTHDAYVIEW: typed<Birthday | undefined>('happyBirthdayView'),
  }),
  ...viewsIn('fish/activity/festivals', {
    BIGAWARDLOTTERY: 'bigAwardLottery',
    LEVELUPWINAWARD: 'levelUpWinAward',
    LEVELUPWINAWARDRULE: 'levelUpWinAwardRule',
    TESTTREASURE: 'testTreasure',
    KPLJVIEW: 'kpljView',
    KPLJVIEW_GZ: 'kpljViewGz',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

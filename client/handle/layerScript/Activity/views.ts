import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity', {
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
  HAPPYBIRTHDAYVIEW: 'happyBirthdayView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

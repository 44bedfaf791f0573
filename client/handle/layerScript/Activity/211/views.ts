/*
 * Names the two views of folder fish/activity/211 and merges their types into ViewTable, where the
 * rank view's opening data is typed.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { RankOpening } from './QinLaoZhiFuRankView';

export const views = viewsIn('fish/activity/211', {
  QINLAOZHIFUVIEW: 'qinlaoZhifuView',
  QINLAOZHIFURANKVIEW: typed<RankOpening>('qinlaoZhifuRankView'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

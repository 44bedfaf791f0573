/*
 * Names the wishing tree's views with the data that three of them take, and merges them into
 * ViewTable so that opening them is typed.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/216', {
  PROMISETREE: 'promiseTree',
  PROMISETREEOPENWISH: typed<{ wishType: number }>('promiseTreeOpenWish'),
  PROMISETREERESET: typed<{ wishCnt: number; wishType: number }>('promiseTreeReset'),
  PROMISETREERULE: typed<{ type: 'promiseTree'; ruleStr: string }>('promiseTreeRule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the event's two views and merges their keys into the shared `ViewTable` type, so both
 * are known by name.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/338', {
  ACTIVITY_338: { file: 'nszj_MainView', name: 'NianShouZhuiJi' },
  ACTIVITY_338AD: { file: 'adNode', name: 'NianShouZhuiJiAD' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Builds two views from their folder and adds their types to the shared `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/447', { ACTIVITY_447: '447Main', ACTIVITY_447AD: 'act447AD' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

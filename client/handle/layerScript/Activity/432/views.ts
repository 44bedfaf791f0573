/*
 * Registers the event's views and merges their keys into the shared ViewTable, so that
 * ViewConstantVals is typed with them.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/432', {
  ACTIVITY_432: 'act432MainView',
  ACTIVITY_432AD: 'act432AD',
  GQHC_RESULT: 'gqhc_result',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

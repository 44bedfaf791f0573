/*
 * Builds the event's two views on one folder and merges their types into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/445', { ACTIVITY_445: 'Act445MainView', ACTIVITY_445AD: 'act445AD' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the views of event 446 and merges their names into the ViewTable type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/446', { ACTIVITY_446: 'act446MainView', ACTIVITY_446AD: 'act446AD' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

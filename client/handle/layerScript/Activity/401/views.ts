/*
 * Declares the view keyed ACTIVITY_401 and merges its type into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/401', { ACTIVITY_401: 'WartermelonMainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

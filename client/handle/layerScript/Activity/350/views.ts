/*
 * Declares the view keyed ACTIVITY_350 and merges its type into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/350', { ACTIVITY_350: 'prefabs/350MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

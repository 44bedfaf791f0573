/*
 * Declares the view keyed ACTIVITY_348 and merges its type into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/348', { ACTIVITY_348: 'prefabs/348MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

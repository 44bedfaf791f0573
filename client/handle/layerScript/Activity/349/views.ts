/*
 * Declares the view keyed ACTIVITY_349 and merges its type into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/349', { ACTIVITY_349: 'prefabs/349MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

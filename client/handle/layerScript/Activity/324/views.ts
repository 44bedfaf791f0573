/*
 * Registers the activity's main view by its prefab path and adds its key to the type of the shared
 * view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/324', { ACTIVITY_324: 'prefabs/mainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the event's main view and merges its key into the global view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/344', { ACTIVITY_344: 'prefabs/344MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the main view and merges its key into the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/440', { ACTIVITY_440: 'act440MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

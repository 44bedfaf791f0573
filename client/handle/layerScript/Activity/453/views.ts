/*
 * Names the wheel's main view and merges it into the shared ViewTable type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/453', { ACTIVITY_453: 'act453MainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

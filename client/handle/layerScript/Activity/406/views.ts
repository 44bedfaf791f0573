/*
 * Declares the view keyed ACTIVITY_406 and merges its type into ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/406', { ACTIVITY_406: 'BannanMainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

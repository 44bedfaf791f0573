/*
 * Defines the activity's main and rule views and adds their types to the shared view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/421', { ACTIVITY_421: '421Main', ACTIVITY_421RUEL: 'rule' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the views of event 433 and adds their keys to the type of ViewConstantVals.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/433', {
  ACTIVITY_433: 'act433MainView',
  ACTIVITY_433AD: 'act433AD',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Names the two views of the activity and adds them to the shared view table's type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/340', {
  ACTIVITY_340: 'prefabs/340MainView',
  ACTIVITY_340RULE: 'prefabs/rule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

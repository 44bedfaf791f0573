/*
 * Maps this activity's views to their prefabs and adds their names to the shared view table's
 * type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/339', {
  ACTIVITY_339: 'prefabs/339MainView',
  ACTIVITY_339AD: 'prefabs/adNode',
  ACTIVITY_339RULE: 'prefabs/rule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

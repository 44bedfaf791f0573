/*
 * Maps two view names to their prefabs and adds them to the ViewTable type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/345', {
  ACTIVITY_345: 'prefabs/345MainView',
  ACTIVITY_345AD: 'prefabs/adNode',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

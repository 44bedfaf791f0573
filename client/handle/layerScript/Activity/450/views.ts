/*
 * Names the event's two views with their files, and merges them into the shared ViewTable type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/450', { ACTIVITY_450: 'act450MainView', ACTIVITY_450_RULE: 'act450Rule' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

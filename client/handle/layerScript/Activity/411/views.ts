/*
 * Declares the one view of activity 411 and merges its key into the shared `ViewTable` type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/411', { ACTIVITY_411: 'SnowMonsterMainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

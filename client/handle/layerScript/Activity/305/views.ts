/*
 * Describes the one view of fish/activity/305 and adds it to the ViewTable type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/305', { TESTTREASURE: 'testTreasure' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

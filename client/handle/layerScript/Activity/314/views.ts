/*
 * Registers one prefab under two activity names, and adds both keys to the shared table of views
 * by declaration merging.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

const { ACTIVITY_405 } = viewsIn('fish/activity/314/prefabs', { ACTIVITY_405: 'duanwuMain' });

/** The festival goes by two numbers. */
export const views = { ACTIVITY_405, ACTIVITY_314: ACTIVITY_405 };

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

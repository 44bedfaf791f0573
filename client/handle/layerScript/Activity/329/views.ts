/*
 * Registers the hub's prefab as ACTIVITY_329 and merges its type into the shared ViewTable, so
 * that other code can open it by that key.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/activity/329/prefabs', {
  ACTIVITY_329: { file: 'activity329', name: 'ACTIVITY_329_MAIN' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

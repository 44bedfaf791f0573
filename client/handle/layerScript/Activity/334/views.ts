/*
 * Describes the event's main view and adds its key to the shared table's type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/activity/334', {
  ACTIVITY_334: { file: 'prefabs/bingxueMain', name: 'BingXueMainLayer' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

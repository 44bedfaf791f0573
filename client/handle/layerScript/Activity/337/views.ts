/*
 * Registers the new version view of activity 337 and merges its key into `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/activity/337', {
  ACTIVITY_337: { file: 'prefabs/337MainView', name: 'NEW_VERSION' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

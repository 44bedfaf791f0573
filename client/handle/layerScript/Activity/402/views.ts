/*
 * Declares three views in one folder, the first with an explicit name, and merges their types into
 * ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/402', {
  ACTIVITY_402: { file: 'worshipMainView', name: 'ACTIVITY_402_MAIN' },
  ACTIVITY_403: 'worshipLv',
  ACTIVITY_404: 'worshipGift',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

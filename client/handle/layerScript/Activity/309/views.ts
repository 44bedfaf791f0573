/*
 * Registers the activity's two main views and adds their keys to the shared view table's type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/309', {
  ACTIVITY_309: 'mainView',
  ACTIVITY_309NEW: typed<{ isNew: true }>('newMainView'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

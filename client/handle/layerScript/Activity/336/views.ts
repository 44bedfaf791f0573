/*
 * Registers the event's main view and its advert, and merges both keys into the shared `ViewTable`
 * type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/activity/336', {
  ACTIVITY_336: { file: 'prefabs/336MainView', name: 'YOUMINGSHENGDI' },
  ACTIVITY_336AD: 'prefabs/336Ad',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

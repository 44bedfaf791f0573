/*
 * Names the game's two views, types the exchange dialog's data, and merges both into the shared
 * ViewTable type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/224/game', {
  QQLVIEWLAYER: 'qqlViewLayer',
  QQLEXCHANGE: typed<{ itemID: number; totalCount: number }>('qqlExchange'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

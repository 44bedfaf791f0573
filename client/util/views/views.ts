/*
 * Declares two views whose prefabs share a folder, and merges their keys into `ViewTable` for the
 * compiler.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/common3', {
  ACTIVITYCOMMONBUYGIFTBAG: 'actCommonBuyGiftBag',
  POPUP: typed<{ isQueued?: boolean } | undefined>('popUp'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the single view of activity 423 and adds its key to ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/423', { ACTIVITY_423: 'ShenQiGiftSanXiao' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

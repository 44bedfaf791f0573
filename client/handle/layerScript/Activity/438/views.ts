/*
 * Registers the level and gift views of edition 438 and types their keys in ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/438', { ACTIVITY_438: '438Lv', ACTIVITY_439: '438Gift' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

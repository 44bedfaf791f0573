/*
 * Registers the achievement view under its folder and adds its data type to the shared view table.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/achievement', { CHENGJIUMAINVIEW: typed<number | undefined>('ChengJiuMainView') });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

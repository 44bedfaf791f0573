/*
 * Describes the centre's main view and adds its key to the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/HonourNoble', { HONOUR_NOBLE: 'honourNobleMain' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

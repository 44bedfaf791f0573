/*
 * Registers the cannon selection view and merges its type into the shared `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/cannonSelect', { CANNONSELECT: { file: 'cannonSelect', singleton: true } });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Names the folder's two views and merges their types into ViewTable for typed lookup.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/GamePassCard', { GAMEPASSCARD: 'gamePassCard', GAMEPASSTASK: 'gamePassTask' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

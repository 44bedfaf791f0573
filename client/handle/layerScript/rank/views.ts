/*
 * Registers the three ranking views under `fish/rank` and adds them to the shared `ViewTable`
 * type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/rank', { NEW_RANKLIST: 'newRankList', RANKLIST: 'rankList', RANKRULE: 'rankRule' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the slot's views under their folder with the data that they take, and merges them into
 * the shared table of views, so openers are type-checked.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { FruitAward, FruitRule } from '@game/common/proto';
import type { BigWin } from './rules';

export const views = viewsIn('fish/ShuiGuoJi', {
  SGJBJRESULT: typed<BigWin>('sgjBjResult'),
  SGJRESULT: typed<{ resultInfo: FruitAward[]; baseBet: number }>('sgjResult'),
  SGJRULE: typed<FruitRule[] | undefined>('sgjRule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

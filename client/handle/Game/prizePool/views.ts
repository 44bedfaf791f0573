/*
 * Declares the prize pool's two views with the data each takes, and merges them into the shared
 * table of views.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { DrawData } from './prizes';

export const views = viewsIn('fish/game/prizePool', {
  PRIZEPOOL: typed<number | undefined>('prizePool'),
  PRIZEPOOLAWARD: typed<DrawData | undefined>('prizePoolAward'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

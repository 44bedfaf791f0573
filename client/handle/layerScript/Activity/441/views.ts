/*
 * Registers the views of activity 441 and merges their types into ViewTable, so the keys here must
 * match those used through ViewConstantVals.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/441', {
  ACTIVITY_441: '441Main',
  ACTIVITY_441RUEL: typed<string>('441Rule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

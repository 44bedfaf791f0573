/*
 * Registers the views of activity 422 and merges their keys into ViewTable, so that openers are
 * type-checked.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/422', {
  ACTIVITY_422: '422Main',
  ACTIVITY_422RUEL: typed<{ str: string }>('422Rule'),
  ACTIVITY_422AD: 'adNode',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

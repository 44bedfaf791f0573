/*
 * Registers the bounty's views and adds their names to the shared view table's type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/449', {
  ACTIVITY_449: '449Main',
  ACTIVITY_449RUEL: '449rule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

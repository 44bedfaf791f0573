/*
 * Names the two views of one folder and merges their types into the shared `ViewTable`.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/409', {
  ACTIVITY_409: '409MainView',
  ACTIVITY_409RULE: typed<{ str: string }>('409RuleView'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the views of the rabbit festival under their asset folder and adds their names to
 * `ViewTable`.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/419', {
  ACTIVITY_419: '419Main',
  ACTIVITY_419AD: 'adNode',
  ACTIVITY_419RUEL: typed<{ str: string }>('rule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

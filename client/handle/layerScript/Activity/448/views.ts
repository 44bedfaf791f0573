/*
 * Registers the festival's views and adds their names to the shared view table's type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/448', {
  ACTIVITY_448: '448Main',
  ACTIVITY_448AD: 'act448AD',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

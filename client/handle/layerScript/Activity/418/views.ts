import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/418', { ACTIVITY_418: 'BigRicherMainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

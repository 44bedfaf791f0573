import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/314', { ACTIVITY_314: 'mainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

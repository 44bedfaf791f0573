import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/442', { ACTIVITY_442: '442Main' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/453', { ACTIVITY_453: { file: 'act453MainView', singleton: true } });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/323', {
  ACTIVITY_323: { file: 'main_view_323', name: 'GUO_QING_VIEW_323' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

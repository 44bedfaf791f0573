/*
 * Registers the activity's windows under one resource path and adds them to the type of the shared
 * view table.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/323', {
  ACTIVITY_323: { file: 'main_view_323', name: 'GUO_QING_VIEW_323' },
  GUO_QING_RULE_VIEW_323: typed<string>('rule_view_323'),
  JGHQ_RANK_VIEW_323: 'juguohuanqing_rank_view_323',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

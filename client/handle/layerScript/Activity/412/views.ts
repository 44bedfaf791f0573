import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/412', {
  ACTIVITY_412: 'nyx2024MainView',
  ACTIVITY_412_RULE: 'subView/ruleView',
  ACTIVITY_412_CHOOSE: 'subView/make_sub_view',
  ACTIVITY_412_SELECT: 'subView/selectRes',
  ACTIVITY_412_PORB: 'subView/probFormula',
  ACTIVITY_412AD: 'adNode',
  SSYX_RESULT: 'ssyx_result',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

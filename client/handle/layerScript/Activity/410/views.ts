import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/410', {
  ACTIVITY_410: 'worldCupMainView',
  ACTIVITY_410_CARD: { file: 'playerCardView', name: 'ACTIVITY_410_card' },
  ACTIVITY_410_CHANGE: { file: 'changePlayerView', name: 'ACTIVITY_410_change' },
  ACTIVITY_410_RULE: { file: 'ruleView', name: 'ACTIVITY_410_rule' },
  ACTIVITY_410_TP: { file: 'breakthrough', name: 'ACTIVITY_410_Tp' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

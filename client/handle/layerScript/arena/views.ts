import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/arena', {
  ARENAAWARDVIE: 'arenaAwardView',
  ARENAENDANIMVIEW: 'arenaEndAnimView',
  ARENAGAMEENDVIEW: 'arenaGameEndView',
  ARENARANKVIEWMAIN: 'arenaRankViewMain',
  ARENARULEVIE: 'arenaRuleView',
  ARENASTARTANIMVIEW: 'arenaStartAnimView',
  ARENAUNLOCKTIPSVIEW: 'arenaUnlockTipsView',
  ARENAVIEWMAIN: 'arenaViewMain',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

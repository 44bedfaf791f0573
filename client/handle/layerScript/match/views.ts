import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/match', {
  MATCHCANELTIPS: 'matchCancelTips',
  MATCHENROLLTIPSVIEW: 'matchEnrollTipsView',
  MATCHGAMEENDCERVIEW: 'matchGameEndCerView',
  MATCHIFNOAWARDVIEW: 'matchInfoAwardView',
  MATCHIFNORULEVIEW: 'matchInfoRuleView',
  MATCHIFNOTIPSVIEW: 'matchInfoTipsView',
  MATCHINFOVIEW: 'matchInfoView',
  MATCHSTARTTIPSVIEW: 'matchStartTipsView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

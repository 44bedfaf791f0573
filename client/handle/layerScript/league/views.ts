import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/427/resources/common/moudle/leagueMatch', {
  ACTIVITY_427: 'leagueMatch',
  LeagueMatchAssistant: 'leagueMatchZhuli',
  LeagueMatchZhanjie: 'leagueMatchZhanjie',
  LeagueMatchTrails: 'leagueMatchShilian',
  LeagueMatchBattle: 'leagueMatchZhengba',
  leagueOfImmortal: 'leagueOfImmortal',
  LeagueMatchShop: 'leagueMatchShop',
  LeagueBattleRanks: 'leagueMatchRanks',
  LeagueRule: 'leagueMatchRule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Names the league's views and, where one takes an argument on opening, gives its type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/427/resources/common/moudle/leagueMatch', {
  ACTIVITY_427: 'leagueMatch',
  LeagueMatchAssistant: typed<{ index?: number } | true | undefined>('leagueMatchZhuli'),
  LeagueMatchZhanjie: 'leagueMatchZhanjie',
  LeagueMatchTrails: 'leagueMatchShilian',
  LeagueMatchBattle: typed<{ index: number } | undefined>('leagueMatchZhengba'),
  leagueOfImmortal: typed<number | undefined>('leagueOfImmortal'),
  LeagueMatchShop: 'leagueMatchShop',
  LeagueBattleRanks: typed<number>('leagueMatchRanks'),
  LeagueRule: typed<string>('leagueMatchRule'),
});

type Views = typeof views;
/**
 * Merges these entries into the shared table of views, so that their names and arguments are
 * checked wherever that table is used.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

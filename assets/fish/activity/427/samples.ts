/*
 * Lists the views of event 427 that can be shown as samples, all under one scenario. Views that
 * need input get it from a data function, so the rule text is joined with its line-break tags when
 * that function runs, not when the module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { kickRule } from '@game/client/handle/layerScript/league/supply/leaguePenaltyKick';
import { views } from '@game/client/handle/layerScript/league/views';

const scenario = '427';

export const samples: Samples = {
  league: { scenario, view: views.ACTIVITY_427 },
  leagueAssistants: { scenario, view: views.LeagueMatchAssistant, data: () => ({ index: 1 }) },
  leagueMerit: { scenario, view: views.LeagueMatchZhanjie },
  leagueTrials: { scenario, view: views.LeagueMatchTrails },
  leagueBattle: { scenario, view: views.LeagueMatchBattle },
  leagueRanks: { scenario, view: views.LeagueBattleRanks, data: () => 1 },
  leagueShop: { scenario, view: views.LeagueMatchShop },
  leagueSupply: { scenario, view: views.leagueOfImmortal },
  leagueRule: { scenario, view: views.LeagueRule, data: () => kickRule().join('<br/>') },
};

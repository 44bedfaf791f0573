import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type * as Proto from '@game/common/proto';

export const views = viewsIn('fish/match', {
  MATCHCANELTIPS: typed<{ req: Uint8Array; info: Proto.LoginServerMatchTypeDetailResp }>({
    file: 'matchCancelTips',
    singleton: true,
  }),
  MATCHENROLLTIPSVIEW: typed<{ callback(): void; content: string; need: string }>({
    file: 'matchEnrollTipsView',
    singleton: true,
  }),
  MATCHGAMEENDCERVIEW: typed<Proto.GameServerMatchOverScoreResp>({
    file: 'matchGameEndCerView',
    singleton: true,
    banEscKey: true,
  }),
  MATCHIFNOAWARDVIEW: typed<Proto.MatchPrize[]>('matchInfoAwardView'),
  MATCHIFNORULEVIEW: typed<string>('matchInfoRuleView'),
  MATCHIFNOTIPSVIEW: typed<string>('matchInfoTipsView'),
  MATCHINFOVIEW: typed<{ classifType: number; type: number }>({ file: 'matchInfoView', singleton: true }),
  MATCHSTARTTIPSVIEW: typed<Proto.LoginServerMatchBeginResp>({ file: 'matchStartTipsView', singleton: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

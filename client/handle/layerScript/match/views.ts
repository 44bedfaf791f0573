/*
 * Registers the match pop-ups under 'fish/match' and ties each to the type of data it is opened
 * with. The merge at the end adds them to the shared table of views, so their names and data are
 * type-checked wherever that table is used.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type * as Proto from '@game/common/proto';

export const views = viewsIn('fish/match', {
  MATCHCANELTIPS: typed<{ req: Uint8Array; info: { name: string } }>({ file: 'matchCancelTips' }),
  MATCHENROLLTIPSVIEW: typed<{ callback(): void; content: string; need: string }>({
    file: 'matchEnrollTipsView',
  }),
  MATCHGAMEENDCERVIEW: typed<Proto.GameServerMatchOverScoreResp>({
    file: 'matchGameEndCerView',
    banEscKey: true,
  }),
  MATCHIFNOAWARDVIEW: typed<Proto.MatchPrize[]>('matchInfoAwardView'),
  MATCHIFNORULEVIEW: typed<string>('matchInfoRuleView'),
  MATCHIFNOTIPSVIEW: typed<string>('matchInfoTipsView'),
  MATCHINFOVIEW: typed<{ classifType: number; type: number }>('matchInfoView'),
  MATCHSTARTTIPSVIEW: typed<Proto.LoginServerMatchBeginResp>('matchStartTipsView'),
});

type Views = typeof views;
/**
 * An interface cannot extend `typeof views` directly, which is why the alias above is needed.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Maps the view names of the club to their files under `fish/club` and ties each name to the data
 * its view expects. Adding the map to `ViewTable` lets a caller and the opened view agree on that
 * type at compile time.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { LabourUnionSigninResp } from '@game/common/proto';

/** `clubName` is a player's name where somebody was removed. */
export interface MembershipNews {
  clubName: string;
  type: 'join' | 'quit' | 'remove' | 'bremove';
}

/**
 * A bare file name declares no data. Where a type includes `undefined`, the view has to cope with
 * being opened without data.
 */
export const views = viewsIn('fish/club', {
  CLUBAPPLY: 'clubApply',
  CLUBAPPLYREQ: typed<{ clubID: string; bFastJoin: boolean }>('clubApplyReq'),
  CLUBBOSSTIPVIEW: typed<{ needScoreCount: number; needCrystalCount: number } | undefined>('clubBossTipView'),
  CLUBCHATEMOJIVIEW: 'clubChatEmojiView',
  CLUBCHATVIEW: 'clubChatView',
  CLUBCONTRIBUTION: 'clubContribution',
  CLUBCONTRIBUTIONSUCC: typed<{ score: string; active: number } | undefined>('clubContributionSuccess'),
  CLUBCREATE: 'clubCreate',
  CLUBCREATESUCCESS: 'clubCreateSuccess',
  CLUBEVENTLOG: 'clubEventLog',
  CLUBINCOMEMAINVIEW: 'clubIncomeMainView',
  CLUBINCOMEMEMABERVIEW: typed<number>('clubIncomeMemberView'),
  CLUBINFO: 'clubInfo',
  CLUBJKREQUEST: 'clubJkRequest',
  CLUBJOIN: 'clubJoin',
  CLUBJOINFASTTIP: typed<MembershipNews | undefined>({ file: 'clubJoinFastTip', stacks: true }),
  CLUBMALL: 'clubMall',
  CLUBMALLEXCHANGESUCCTIP: typed<number | undefined>('clubMallExchangeSuccessTip'),
  CLUBMALLRECORD: 'clubMallRecord',
  CLUBMANAGE: typed<{ clubID: string; clubMasterID: number }>('clubManage'),
  CLUBPROFIT: 'clubProfit',
  CLUBQUITTIPS: typed<string>('clubQuitTips'),
  CLUBSIGN: 'clubSign',
  CLUBSIGNSUCC: typed<LabourUnionSigninResp | undefined>('clubSignSuccess'),
});

/**
 * An interface can't extend a `typeof` expression directly, hence the alias.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  // The body stays empty because declaration merging alone adds the entries to the table.
  interface ViewTable extends Views {}
}

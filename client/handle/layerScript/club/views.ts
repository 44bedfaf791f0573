import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/club', {
  CLUBAPPLY: 'clubApply',
  CLUBAPPLYREQ: 'clubApplyReq',
  CLUBBOSSTIPVIEW: 'clubBossTipView',
  CLUBCHATEMOJIVIEW: 'clubChatEmojiView',
  CLUBCHATVIEW: 'clubChatView',
  CLUBCONTRIBUTION: 'clubContribution',
  CLUBCONTRIBUTIONSUCC: 'clubContributionSuccess',
  CLUBCREATE: 'clubCreate',
  CLUBCREATESUCCESS: 'clubCreateSuccess',
  CLUBEVENTLOG: 'clubEventLog',
  CLUBINCOMEMAINVIEW: 'clubIncomeMainView',
  CLUBINCOMEMEMABERVIEW: 'clubIncomeMemberView',
  CLUBINFO: 'clubInfo',
  CLUBJKREQUEST: 'clubJkRequest',
  CLUBJOIN: 'clubJoin',
  CLUBJOINFASTTIP: 'clubJoinFastTip',
  CLUBMALL: 'clubMall',
  CLUBMALLEXCHANGESUCCTIP: 'clubMallExchangeSuccessTip',
  CLUBMALLRECORD: 'clubMallRecord',
  CLUBMANAGE: 'clubManage',
  CLUBPROFIT: 'clubProfit',
  CLUBQUITTIPS: 'clubQuitTips',
  CLUBSIGN: 'clubSign',
  CLUBSIGNSUCC: 'clubSignSuccess',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Lists sample states in which the match views can be shown, with the data each would get. An
 * entry names a view or a prefab and, where needed, a scenario or a logged-in player. Data comes
 * from functions, so it is only made or handed over when asked for.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { MatchListItemView } from '@game/client/handle/layerScript/match/MatchListItemView';
import { markedBeans } from '@game/common/markedBeans';

/**
 * A first place with its prizes, shown by matchWon.
 */
const result = {
  normal: true,
  order: 1,
  bottom: '奖励已发放，特发此状以资鼓励',
  prizedesp: `幸运豆x${markedBeans(6000)} 初级参赛卡x2`,
};
/**
 * Ranks 2 to 4 stand before rank 1, so the list doesn't arrive in rank order. The first prize also
 * covers a description of two lines.
 */
const prizes = [
  { rankBegin: 2, rankEnd: 4, prizedesp: `幸运豆x${markedBeans(8000)}` },
  { rankBegin: 1, rankEnd: 1, prizedesp: `幸运豆x${markedBeans(40_000)}\n绿钻x30` },
];

/**
 * The won and lost samples open the same view and differ only in their data.
 */
export const samples: Samples = {
  matchDetail: { scenario: 'matches', view: Views.MATCHINFOVIEW, data: () => ({ classifType: 1, type: 2 }) },
  matchEnrol: {
    view: Views.MATCHENROLLTIPSVIEW,
    // The callback does nothing, so confirming here enrols nobody.
    data: () => ({ callback() {}, content: '新秀赛', need: `幸运豆x${markedBeans(2000)}` }),
  },
  matchCancel: { view: Views.MATCHCANELTIPS, data: () => ({ req: new Uint8Array(), info: { name: '新秀赛' } }) },
  matchAwards: { loggedIn: true, view: Views.MATCHIFNOAWARDVIEW, data: () => prizes },
  matchRules: { view: Views.MATCHIFNORULEVIEW, data: () => '1. 满6人立即开赛。' },
  matchTips: { view: Views.MATCHIFNOTIPSVIEW, data: () => '初级参赛卡可在商城购买。' },
  matchCall: { view: Views.MATCHSTARTTIPSVIEW, data: () => ({ name: '新秀赛', millionSencondsToEnd: 150_000 }) },
  matchWon: { loggedIn: true, view: Views.MATCHGAMEENDCERVIEW, data: () => result },
  matchLost: {
    loggedIn: true,
    view: Views.MATCHGAMEENDCERVIEW,
    // The other branch of the certificate: not normal, and without an order because the match
    // isn't ranked.
    data: () => ({ normal: false, bottom: '本场没有得分，不计名次', prizedesp: '' }),
  },
  matchRow: {
    prefab: 'fish/match/matchListItem',
    // The fields must be set before onLoad is called by hand. Object.assign returns the component,
    // which lets the call follow directly.
    show: node =>
      Object.assign(node.component(MatchListItemView), {
        title: '大师赛',
        score: '250000',
        people: '12',
        time: '全天',
      }).onLoad(),
  },
};

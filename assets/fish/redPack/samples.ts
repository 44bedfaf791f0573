/*
 * Holds made-up data for showing the red-pack windows without a real game behind them. Each sample
 * names a view, and adds a data function, a scenario or a login flag where that view needs one.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { buildProto } from '@game/common/proto';
import { clock } from '@game/engine';

/**
 * Shared by the offer, the bag and the won result, so that the same sender and wish show through
 * all three.
 */
const FROM = { sourceName: '深海小霸王', blessingWords: '恭喜发财，大吉大利' };

export const samples: Samples = {
  luckyBagOffer: {
    loggedIn: true,
    view: Views.GAMESENDREDPACKET,
    // The first wish is the one in FROM, so the offer and the opened bag can tell one story.
    data: () =>
      buildProto.GameServerRedPackRuleResp.create({
        toolItem: [score(15_000), { id: PropId.DIAMOND, count: 30 }],
        count: [2, 5, 10],
        blessingWords: [FROM.blessingWords, '炮炮命中，满载而归', '好运分你一半', '见者有份，手慢无'],
        timeOut: 20,
      }),
  },
  luckyBag: {
    view: Views.GETREDPACK,
    // The end is reckoned when the function is called, not when the module loads, so the bag has a
    // full 60 seconds left each time its data is made.
    data: () => buildProto.GameServerRedPackInfoResp.create({ ...FROM, uid: 1, endTime: clock.now() + 60_000 }),
  },
  luckyBagWon: {
    view: Views.OPENREDPACK,
    // The win carries state 1 and a score; the missed bag below is an empty message, whose fields
    // all fall back to their defaults.
    data: () => buildProto.GameServerGrabRedPackInfoResp.create({ ...FROM, state: 1, score: 123_456 }),
  },
  luckyBagMissed: { view: Views.OPENREDPACK, data: () => buildProto.GameServerGrabRedPackInfoResp.create({}) },
  phoneCards: { scenario: '300', view: Views.REDPACKCOMING },
  phoneCardsAdvert: { scenario: '300', view: Views.REDPACKCOMINGAD },
  phoneCardsRule: {
    view: Views.REDPACKCOMINGRULE,
    // This view takes its message wrapped in an object under resp, unlike the other views with
    // data here, which take the message itself.
    data: () => ({
      resp: buildProto.RedPackComingPageResp.create({
        getWay: `在${ROOMS_IN_WORDS}捕获鱼类，都有机会掉落<div fontcolor=#d9342b>话费红包</div>。`,
        actRule: '1. 攒够金额即可兑换话费卡。<br/>2. 没用完的金额会保留到下一次活动。',
      }),
    }),
  },
  redPacketCode: { scenario: 'giftCodes', view: Views.REDPACKYARD },
};

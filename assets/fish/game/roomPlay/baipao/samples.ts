/*
 * Describes sample states for opening the card game's room and its three layers with made-up data.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { BaiPaoViewConstantVals } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoConfig';
import { buildProto } from '@game/common/proto';

const { MainLayer, RankLayer, RuleLayer } = BaiPaoViewConstantVals;
const inRoom: Sample = { scenario: 'flopPoker', scene: 'Game', room: 102 };
/**
 * A pair, since two cards share `num` 14; `detail` uses it both as the best hand and as a row of
 * the reward table.
 */
const hand = { pokers: [{ num: 14 }, { num: 14 }, { num: 11 }], pokerType: 2, count: 6 };

/**
 * Being a function, it builds a new message at each call.
 */
const detail = () =>
  buildProto.FlopWinPointsDetailResp.create({
    ...hand,
    myRank: 12,
    myMaxPoints: 600,
    giftRp: 1,
    pokerTypeDesc: [{ ...hand, pointsRewardDesc: '60分起', scoreRewardDesc: '30倍起' }],
  });

export const samples: Samples = {
  pokerRoom: inRoom,
  pokerMain: { ...inRoom, view: MainLayer, data: detail },
  pokerRank: { ...inRoom, view: RankLayer },
  pokerRule: { view: RuleLayer },
};

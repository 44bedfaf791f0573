/*
 * Describes sample openings of the event's views, keyed by name. An entry names a view and may add
 * a scenario and a function that makes the data the view is opened with.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity446Config } from '@game/client/handle/layerScript/Activity/446/Activity446Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/activity446';
import { buildProto } from '@game/common/proto';

const { LOTTERY, RULE, SIGN_TIPS, TOKEN_GIFT } = Activity446Config.SubView;

const sticks = { id: props.CHEER.id, count: 3 };
/**
 * Nine prizes with rising scores, while i3 cycles 0, 1, 2 so that each of its three values occurs
 * three times.
 */
const prizes = Array.from({ length: 9 }, (_, index) => ({
  i1: -1,
  i2: score(1000 * (index + 1)).count,
  i3: index % 3,
}));

export const samples: Samples = {
  act446: { scenario: '446', view: ViewConstantVals.ACTIVITY_446 },
  act446AD: { view: ViewConstantVals.ACTIVITY_446AD },
  act446Lottery: {
    view: LOTTERY,
    // The same object is held and asked for, so the 3 sticks owned exactly cover the cost of 3.
    data: () => buildProto.KhznqMainHallPageResp.create({ have: sticks, lotCost: sticks, lotAwards: prizes }),
  },
  act446Rule: { view: RULE, data: () => '1. 每日签到可获得狂欢彩棒。' },
  act446SignTips: { view: SIGN_TIPS },
  act446TokenGift: { scenario: '446', view: TOKEN_GIFT, data: () => [1, 2, 3].map(() => [{ id: -1, count: 500_000 }]) },
};

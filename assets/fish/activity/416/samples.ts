/*
 * Gives sample views of this activity, each with the view to open and, where needed, made-up data
 * for it. Data is wrapped in functions, so it is built only when asked for.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity416SubViewConfig } from '@game/client/handle/layerScript/Activity/416/Activity416Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity416';
import { buildProto } from '@game/common/proto';

const { CHIP_EXCHANGE, JOKER_SELECT, JOKER_RULE, JOKER_PROB, JOKER_PREVIEW } = Activity416SubViewConfig;
const { HAT, NOSE, BOW, SHOES } = props;

/**
 * One score for each of the three cards, with a negative one among them.
 */
const jokers = [300, 100, -100].map(rankScore => ({ rankScore }));
/**
 * The counts come out as 1, 20000, 3, 1, 2, 3, 1, 2, so one label is much wider than the rest.
 * Eight shares of 12.5% make 100%.
 */
const prizes = [PropId.GOLD_MISSILE, PropId.SCORE, HAT.id, NOSE.id, BOW.id, SHOES.id, PropId.DIAMOND, PropId.LOCK].map(
  (itemId, index) => ({ itemId, count: index === 1 ? 20_000 : 1 + (index % 3), prop: '12.5%' }),
);

export const samples: Samples = {
  act416: { scenario: '416', view: ViewConstantVals.ACTIVITY_416 },
  act416Rule: { view: JOKER_RULE, data: () => '1. 每日签到、完成任务及捕鱼可获得魔术牌。' },
  act416Select: { loggedIn: true, view: JOKER_SELECT, data: () => jokers },
  act416Odds: { loggedIn: true, view: JOKER_PROB, data: () => prizes },
  act416Preview: { loggedIn: true, view: JOKER_PREVIEW, data: () => prizes },
  act416Exchange: {
    scenario: '416',
    view: CHIP_EXCHANGE,
    // `myCount` runs 2, 3, 4, 5 against a `count` of 3, which shows too few, just enough and more
    // than enough.
    data: () =>
      buildProto.YuRenJieClownPageRes.create({
        itemInfo: [HAT, NOSE, BOW, SHOES].map(({ id }, index) => ({ id, count: 3, myCount: 2 + index })),
        exchangeInfo: [5, 5, 5, 5].map(count => ({ count })),
        exchangeOwner: { count: 12 },
      }),
  },
};

/*
 * Lists ready-made openings of the 342 views, each with its view constant and, where the view
 * needs some, a function giving the data to open it with.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity342';

const { GIFT, SESAME, SESAME_BALL, PEANUT_BALL, BEAN_BALL, HAWTHORN_BALL, TEA_BALL } = props;
/**
 * The numbers agree with each other: 7 of each ingredient, used one at a time, allow 7 to be made.
 * Only the ids vary between callers.
 */
const made = (makeId: number, from: readonly { id: number }[]) => ({
  makeId,
  myCount: 2,
  rankPoint: 10,
  maxMakeCount: 7,
  props: from.map(({ id }) => ({ id, myCount: 7 })),
});

export const samples: Samples = {
  act342: { scenario: '342', view: ViewConstantVals.ACTIVITY_342 },
  act342Riddle: { scenario: '342', view: ViewConstantVals.ACTIVITY_342_ANSWER, data: () => 1 },
  act342Make: {
    scenario: '342',
    view: ViewConstantVals.ACTIVITY_342_MAKE_TANGYUAN,
    data: () => made(SESAME_BALL.id, [SESAME]),
  },
  act342Gift: {
    scenario: '342',
    view: ViewConstantVals.ACTIVITY_342_MAKE_GIFT,
    // The gift takes all five balls, where a single ball takes one ingredient.
    data: () => made(GIFT.id, [SESAME_BALL, PEANUT_BALL, BEAN_BALL, HAWTHORN_BALL, TEA_BALL]),
  },
  act342Exchange: {
    scenario: '342',
    view: ViewConstantVals.ACTIVITY_342_EXCHANGE,
    // The unlock score of 1500 and the price of 700 are separate values, and the price also asks
    // for 2 gifts.
    data: () => ({
      propId: PropId.SILVER_MISSILE,
      leftExCount: 2,
      unlockPoints: 1500,
      costs: [{ rankPoint: 700, props: [{ id: GIFT.id, count: 2 }], status: 1 }],
    }),
  },
  act342Rule: { view: ViewConstantVals.ACTIVITY_342_RULE, data: () => ({ str: '1. 灯笼点亮后即可猜灯谜。' }) },
};

/*
 * Holds the table of match plans and derives from it what players are told. A plan is looked up by
 * its type, and the rules and tips are built from that same entry, so a change to its places,
 * length or fee reaches the texts too. Nothing here keeps state between calls.
 */
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { beansAsked, beansTerm } from '../../../families/entryFee';
import type { Prizes } from '../../../families/rank';
import { Refusal } from '../../../feature';

/** What a shot costs in a match. */
export const MULTIPLE = 100;

/**
 * The names pair with the ids by position, so both lists must keep the same order.
 */
export const [cards, houseCards, diamonds] = [PropId.MATCH_CARD, PropId.HOUSE_CARD, PropId.DIAMOND].map(amountOf);

export interface Plan {
  type: number;
  name: string;
  places: number;
  /**
   * Keep to whole minutes: the rules print this divided by 60, so 180 reads as 3 but 90 would read
   * as 1.5.
   */
  seconds: number;
  fee: Award[];
  prizes: Prizes;
}

export const PLANS: Plan[] = [
  {
    type: 1,
    name: '新秀赛',
    places: 6,
    seconds: 120,
    fee: [score(2000)],
    prizes: [
      [1, score(6000), cards(2)],
      [2, score(3000), cards(1)],
      [3, cards(1)],
    ],
  },
  {
    type: 2,
    name: '精英赛',
    places: 8,
    seconds: 180,
    fee: [score(10_000), cards(1)],
    prizes: [
      [1, score(40_000), diamonds(30)],
      [2, score(20_000), houseCards(2)],
      [4, score(8000), houseCards(1)],
    ],
  },
  {
    type: 3,
    name: '大师赛',
    places: 12,
    seconds: 240,
    fee: [score(50_000), cards(2)],
    prizes: [
      [1, score(250_000), diamonds(100)],
      [2, score(120_000), diamonds(50)],
      [3, score(80_000), cards(3)],
      [6, score(40_000)],
    ],
  },
];

/**
 * The beans that an entrant must keep beside the fee, since nobody gets relief in a match. Steady fire loses more than
 * a third of its shots only in one of a hundred matches.
 */
export const beansToFight = ({ seconds }: Plan): number => (seconds * SHOTS_PER_SECOND * MULTIPLE) / 3;

/**
 * Matches on the type field, not the array position, and the first match wins, so types must stay
 * unique. An unknown type throws, so callers needn't check for undefined.
 */
export function planOf(type: number): Plan {
  const plan = PLANS.find(each => each.type === type);
  if (!plan) throw new Refusal('该比赛暂未开放');
  return plan;
}

export const rulesOf = ({ places, seconds }: Plan) =>
  [
    `1. 满${places}人立即开赛，比赛时长${seconds / 60}分钟。`,
    `2. 全程使用${markedBeans(MULTIPLE)}倍炮，开炮照常消耗、赢得幸运豆。`,
    '3. 按捕获的总分排名，同分先到者在前，没有得分则没有奖励。',
    '4. 开赛前退赛，报名费全额退还。',
    '5. 中途离开保留已得分数，奖励在比赛结束后自动发放至背包。',
  ].join('\n');

/**
 * The beans asked combine the fee with the reserve for firing, which for 120 seconds is 4000 times
 * SHOTS_PER_SECOND.
 */
export const tipsOf = (plan: Plan) =>
  [
    '初级参赛卡可在新秀赛、竞技场中赢得，也可在商城购买。',
    '比赛中开炮会消耗幸运豆。',
    `${beansTerm(beansAsked(plan.fee, beansToFight(plan)))}（含报名费）。`,
  ].join('\n');

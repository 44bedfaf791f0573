/*
 * Supplies two sample texts for the rule views: numbered rules and a list of chances.
 */
import type { Samples } from '@game/assets/Sample';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { markedBeans } from '@game/common/markedBeans';

/**
 * One rule to a line, joined by line breaks; the div tags colour single phrases within the text.
 */
const RULES = [
  '1. 活动期间，在任意渔场捕获黄金鱼即可获得<div fontcolor=#d9342b>海神积分</div>，炮倍越高，积分越多。',
  '2. 积分达到指定数量后可领取阶段奖励，每个阶段只能领取一次。',
  '3. 排行榜每 10 分钟刷新一次，积分相同时，先达到的玩家排名靠前。',
  '4. 排行奖励将在活动结束后 <div fontcolor=#2b8a3e>24 小时</div>内通过邮件发放，请及时领取。',
  '5. 活动结束后，未使用的积分将被清空。',
].join('\n');

/**
 * Semicolons part the entries and a full-width colon parts each prize from its chance, unlike the
 * line-by-line text above.
 */
const CHANCES = `幸运豆x${markedBeans(10_000)}：42%;幸运豆x${markedBeans(100_000)}：18%;绿钻x20：15%;锁定x5：12%;定屏x5：10%;白银弹头：2.5%;黄金弹头：0.5%`;

export const samples: Samples = {
  ruleText: { view: ViewConstantVals.RULE, data: () => ({ str: RULES }) },
  ruleChances: {
    view: ViewConstantVals.RULE1,
    data: () => ({ str: CHANCES, type: ConstantVals.RULEVIEWTYPE.probability }),
  },
};

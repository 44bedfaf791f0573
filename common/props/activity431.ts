/*
 * Defines the items of a cricket event. Only POTION can be used from the bag: it gets `canuse` and
 * the tool type beside its price.
 */
import { prop, PropType, soldFor } from '../data/props';

export const props = {
  NET: prop(101114, '捕虫网', 2, '金秋促织活动中用于捕捉蟋蟀', soldFor(400)),
  SOUL: prop(101115, '斗魂', 2, '蟋蟀退役所得，可提升蟋蟀的等级', soldFor(20)),
  POTION: prop(101116, '促织药水', 3, '使用后会引来一只六品及以上的蟋蟀', {
    canuse: 1,
    type: PropType.TOOL,
    ...soldFor(500),
  }),
  PASS: prop(143101, '试炼令', 2, '金秋促织活动中用于挑战和扫荡试炼塔', soldFor(1000)),
  BLESSING: prop(143102, '祝福券', 3, '可祝福决赛选手或兑换奖励，活动结束时瓜分祝福奖池', soldFor(500)),
};

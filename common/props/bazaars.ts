import { prop } from '../data/props';

const goods = (event: string) => `${event}活动中，可在集市兑换奖励`;

/** Each bazaar has a common and a rare one. */
export const props = {
  MELON: prop(140101, '西瓜', 2, goods('寻瓜大作战')),
  MELON_JUICE: prop(140102, '冰镇瓜汁', 2, goods('寻瓜大作战')),
  BANANA: prop(140601, '香蕉', 2, goods('金猴摘蕉')),
  COCONUT: prop(140602, '椰子', 2, goods('金猴摘蕉')),
  SNOWBALL: prop(141101, '雪球', 2, goods('雪怪来袭')),
  CARROT: prop(141102, '胡萝卜', 2, goods('雪怪来袭')),
  PEACH: prop(141301, '仙桃', 2, goods('春暖花开')),
  BLOSSOM: prop(141302, '桃花', 2, goods('春暖花开')),
};

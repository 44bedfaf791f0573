/*
 * Defines the goods of four bazaars, two for each, which players exchange there for rewards.
 */
import { prop, soldFor } from '../data/props';

/**
 * The event's name goes into the description, so both goods of a bazaar must give the same one.
 * All share quality 2 and a price of 200.
 */
const goods = (id: number, name: string, event: string) =>
  prop(id, name, 2, `${event}活动中，可在集市兑换奖励`, soldFor(200));

/** Each bazaar has a common and a rare one. */
export const props = {
  MELON: goods(140101, '西瓜', '寻瓜大作战'),
  MELON_JUICE: goods(140102, '冰镇瓜汁', '寻瓜大作战'),
  BANANA: goods(140601, '香蕉', '金猴摘蕉'),
  COCONUT: goods(140602, '椰子', '金猴摘蕉'),
  SNOWBALL: goods(141101, '大雪球', '雪怪来袭'),
  CARROT: goods(141102, '胡萝卜', '雪怪来袭'),
  PEACH: goods(141301, '仙桃', '春暖花开'),
  BLOSSOM: goods(141302, '桃花', '春暖花开'),
};

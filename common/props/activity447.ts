/*
 * Defines the food for a dragon and seven items that each belong to one play of the event.
 */
import { prop, soldFor } from '../data/props';

/**
 * FOOD holds the bare 144700, so the index starts at 1: 2 gives 144702. The price is 500 unless
 * one is given.
 */
const forPlay = (index: number, name: string, play: string, sellprice = 500) =>
  prop(144700 + index, name, 2, `龙腾新春活动中用于${play}`, soldFor(sellprice));

export const props = {
  FOOD: prop(144700, '龙粮', 2, '龙腾新春活动中用于喂养神龙', soldFor(500)),
  BRUSH: forPlay(1, '点睛笔', '画龙点睛', 1200),
  CRACKER: forPlay(2, '迎龙炮', '鸣鼓迎龙'),
  BALL: forPlay(3, '舞龙彩球', '舞龙祈福'),
  CALL: forPlay(4, '唤龙令', '合成神龙'),
  CARD: forPlay(5, '翻牌符', '集龙换福'),
  SPARK: forPlay(6, '连珠灯', '龙珠连线'),
  ROCKET: forPlay(7, '冲天烟花', '烟花贺岁'),
};

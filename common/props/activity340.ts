/*
 * Defines three balls thrown for lucky beans; quality and price rise together, from 5000 to 20,000
 * to 100,000.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  COPPER: prop(134001, '铜福球', 1, '猛虎吐福活动中投入虎口，落袋赢取幸运豆', soldFor(5000)),
  SILVER: prop(134002, '银福球', 2, '猛虎吐福活动中投入虎口，落袋赢取幸运豆', soldFor(20_000)),
  GOLD: prop(134003, '金福球', 3, '猛虎吐福活动中投入虎口，落袋赢取幸运豆', soldFor(100_000)),
};

/*
 * Defines the bow that alone can hit the emperor and the token his capture gives.
 */
import { prop } from '../data/props';

export const props = {
  BOW: prop(100632, '后羿神弓', 4, '玉皇大帝现身万炮房时装备，唯有它的箭能射中玉帝'),
  EMPEROR_TOKEN: prop(100633, '真君腰牌', 3, '捕获玉皇大帝获得，用于刷新天宫宝库'),
};

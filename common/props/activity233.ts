/*
 * Defines four materials to collect, one for each kind of room; the higher the room, the higher
 * the price, from 50 to 150.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SHELL: prop(123301, '七彩贝壳', 1, '收集大战的材料，在新手房捕鱼获得', soldFor(50)),
  CORAL: prop(123302, '珊瑚枝', 1, '收集大战的材料，在百炮房捕鱼获得', soldFor(60)),
  PEARL: prop(123303, '珍珠蚌', 2, '收集大战的材料，在千炮房捕鱼获得', soldFor(80)),
  AMPHORA: prop(123304, '沉船古瓶', 3, '收集大战的材料，在万炮房捕鱼获得', soldFor(150)),
};

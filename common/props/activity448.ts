/*
 * Defines two items for the plays of a flower fair and four season cards.
 */
import { prop, soldFor } from '../data/props';

/**
 * The draw takes a full set of seasons, so the cards share one price and quality.
 */
const card = (id: number, name: string) => prop(id, name, 2, '集齐四季花笺可参与四季抽奖', soldFor(1100));

export const props = {
  BOUQUET: prop(144801, '彩花束', 2, '花朝游园会活动中用于掷花登楼', soldFor(1000)),
  SEED: prop(144802, '百花种', 2, '花朝游园会活动中用于百花结缘', soldFor(1000)),
  SPRING: card(101408, '春桃花笺'),
  SUMMER: card(101409, '夏荷花笺'),
  AUTUMN: card(101410, '秋菊花笺'),
  WINTER: card(101411, '冬梅花笺'),
};

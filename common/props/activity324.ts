/*
 * Defines two items for a card-turning game: one turns a card, the other ends the round for a new
 * set.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  BLESSING_CARD: prop(132401, '祈福卡', 2, '五福临门活动中用于翻开福牌', soldFor(500)),
  NEW_BOARD: prop(132402, '换福符', 2, '五福临门活动中用于结束本轮，换上一组新福牌', soldFor(5000)),
};

/*
 * Defines the merit points of an expedition, the harpoon against sea monsters and the permit that
 * brings new orders at once.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  MERIT: prop(134501, '远航功勋', 2, '远航大探险活动的积分，可解锁物资礼包、兑换奖励', soldFor(40)),
  HARPOON: prop(134502, '破浪鱼叉', 2, '远航大探险活动中用于攻击海怪', soldFor(500)),
  PERMIT: prop(134503, '黑市令', 2, '远航大探险活动中可请黑市商人立即送来新订单', soldFor(500)),
};

/*
 * Defines the items of a clown carnival: two for its plays, a fragment and four costume pieces.
 */
import { PIECES_A_JOKER } from '../data/activity416';
import { prop, soldFor } from '../data/props';

/**
 * The count in the text comes from the event's own data, so both change together. Five fragments
 * at 220 sell for as much as one piece at 1100.
 */
const piece = (id: number, name: string) =>
  prop(id, name, 2, `四件小丑行头各集齐${PIECES_A_JOKER}个即可合成小丑`, soldFor(1100));

export const props = {
  MAGIC_CARD: prop(141601, '魔术牌', 2, '小丑嘉年华活动中用于魔术抽奖', soldFor(400)),
  TOKEN: prop(141602, '小丑币', 3, '小丑嘉年华活动中用于启动恶作剧机', soldFor(3000)),
  FRAGMENT: prop(141603, '通用碎片', 2, '小丑嘉年华活动中可兑换任意一件小丑行头', soldFor(220)),
  HAT: piece(141611, '铃铛帽'),
  NOSE: piece(141612, '红鼻子'),
  BOW: piece(141613, '波点领结'),
  SHOES: piece(141614, '翘头鞋'),
};

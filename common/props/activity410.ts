/*
 * Defines the items of a football event: two scout cards for player boxes, a ball for penalties
 * and a challenge for matches.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SCOUT_CARD: prop(141001, '球探卡', 1, '星光球场活动中用于开启初级球员箱', soldFor(80)),
  GOLD_SCOUT_CARD: prop(141002, '金牌球探卡', 3, '星光球场活动中用于开启高级球员箱', soldFor(100)),
  GOLDEN_BALL: prop(141003, '金球', 2, '星光球场活动中用于射点球', soldFor(300)),
  CHALLENGE: prop(141004, '挑战书', 2, '星光球场活动中用于与各国球队切磋', soldFor(100)),
};

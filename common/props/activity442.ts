/*
 * Defines the order that each attack on a boss consumes, the jade such attacks earn, and a box
 * with random rewards.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  ORDER: prop(144201, '破阵令', 2, '凌霄试炼活动中用于挑战首领，每次攻击消耗1枚', soldFor(500)),
  JADE: prop(144202, '仙灵玉', 2, '攻击首领获得，可在凌霄试炼的仙灵宝阁中兑换奖励', soldFor(50)),
  BOX: prop(144203, '凌霄宝匣', 3, '完成凌霄试炼任务获得，开启后随机获得奖励', soldFor(500)),
};

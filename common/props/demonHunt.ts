/*
 * Defines the items of a demon hunt: what raises the hero, what pays for fights and draws, and six
 * arts. The arts and the strength get no sale price.
 */
import { prop, soldFor } from '../data/props';
import { PROP_IDS } from '../ids';

/**
 * The arts of quality 2 raise one of attack, defence and life; those of quality 3 raise two, or
 * all three for THUNDER_ART.
 */
export const props = {
  PILL: prop(PROP_IDS.PROPDATA_SHANHAIEXP, '经验丹', 1, '山海除魔活动中用于提升人物与功法的等级', soldFor(50)),
  STRENGTH: prop(PROP_IDS.PROPDATA_SHANHAISTRENGTH, '体力', 1, '山海除魔活动中用于挑战妖兽，随时间恢复'),
  CREDIT: prop(100638, '宝藏积分', 2, '山海除魔活动中用于提升宝藏等级', soldFor(1)),
  POINT: prop(131301, '试炼积分', 1, '山海除魔活动中用于兑换宝物、提升功法', soldFor(15)),
  STONE: prop(131302, '突破石', 2, '山海除魔活动中用于突破境界', soldFor(600)),
  TICKET: prop(131303, '秘境夺宝券', 2, '山海除魔活动中用于秘境夺宝', soldFor(600)),
  SWORD_ART: prop(131311, '御剑诀', 2, '山海除魔的功法，提升攻击'),
  BELL_ART: prop(131312, '金钟罩', 2, '山海除魔的功法，提升防御'),
  SPRING_ART: prop(131313, '长春功', 2, '山海除魔的功法，提升生命'),
  FLAME_ART: prop(131314, '三昧真火', 3, '山海除魔的功法，提升攻击与生命'),
  FROST_ART: prop(131315, '玄冰甲', 3, '山海除魔的功法，提升防御与生命'),
  THUNDER_ART: prop(131316, '九天雷法', 3, '山海除魔的功法，提升攻击、防御与生命'),
};

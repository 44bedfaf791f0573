import { prop } from '../data/props';

/** The packs that the skill bar offers, as they are shown before the purchase. Nobody owns one. */
export const props = {
  SKILL_PACK: prop(100263, '技能礼包', 2, '内含锁定、定屏和加速'),
  LAMP_PACK: prop(100213, '神灯礼包', 2, '内含神灯'),
  ADVANCED_LAMP_PACK: prop(100214, '高级神灯礼包', 3, '内含高级神灯'),
  LASER_PACK: prop(100254, '狂暴礼包', 3, '内含双倍狂暴和四倍狂暴'),
};

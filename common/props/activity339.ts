/*
 * Defines thirteen materials for new year chores, all of one quality and price, so that only the
 * id, name and use differ.
 */
import { prop, soldFor } from '../data/props';

/**
 * `use` ends the description. Two materials with the same use, such as SOY and WATER, belong to
 * one chore.
 */
const material = (id: number, name: string, use: string) =>
  prop(id, name, 1, `欢喜过大年活动中用于${use}`, soldFor(250));

export const props = {
  MALT: material(133901, '麦芽', '制作麻糖'),
  SUGAR: material(133902, '白糖', '制作糖饼'),
  RICE: material(133903, '糯米', '制作年糕'),
  BROOM: material(133904, '扫帚', '清扫院子'),
  CLOTH: material(133905, '抹布', '擦拭窗户'),
  DUSTER: material(133906, '掸子', '掸去灰尘'),
  SOY: material(133907, '黄豆', '磨豆腐'),
  WATER: material(133908, '清泉', '磨豆腐'),
  COPPER: material(133909, '铜钱', '买肉'),
  GRAIN: material(133910, '谷粒', '捉鸡'),
  PAPER: material(133911, '红纸', '贴窗花'),
  PASTE: material(133912, '浆糊', '贴窗花'),
  WINE_TICKET: material(133913, '酒票', '打酒'),
};

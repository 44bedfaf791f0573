/*
 * Defines a medal that opens a chest and four elements that make a pill together.
 */
import { prop } from '../data/props';

/**
 * `name` is only the element's sign; the helper adds the word for element.
 */
const element = (id: number, name: string) => prop(id, `${name}元素`, 2, '捕获圣兽获得，集齐四个即可炼成丹药');

export const props = {
  MEDAL: prop(100679, '青龙勋章', 3, '捕获东海龙王获得，用于开启青龙宝箱'),
  JIN: element(100682, '金'),
  MU: element(100683, '木'),
  SHUI: element(100684, '水'),
  HUO: element(100685, '火'),
};

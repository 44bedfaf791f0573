/*
 * Defines a cooking chain: a filling goes into a rice ball of its flavour, and one ball of each of
 * the five flavours makes the gift box. The boxes and keys carry their awards as text in the item
 * itself.
 */
import { contentsText } from '../data/contents';
import { type Award, prop, PropId, PropType, score, soldFor } from '../data/props';

const filling = (id: number, name: string) => prop(id, name, 1, '元宵喜乐会中用于制作汤圆的食材', soldFor(330));
/**
 * Filling and ball sell for the same 330, so making a ball does not change what the player can
 * sell.
 */
const riceBall = (id: number, name: string) =>
  prop(id, name, 2, '元宵喜乐会中，五种汤圆各一个可制作元宵礼盒', soldFor(330));
/**
 * `contentsText` turns the awards into the text kept in `quantity`, so a box's contents are
 * changed in its call below. Boxes get no sale price.
 */
const box = (id: number, name: string, quality: number, ...contents: Award[]) =>
  prop(id, name, quality, '打开即可获得惊喜奖励', {
    type: PropType.TOOL,
    stackable: 999,
    canuse: 1,
    quantity: contentsText(contents),
  });

export const props = {
  SESAME: filling(134201, '黑芝麻'),
  PEANUT: filling(134202, '花生碎'),
  BEANS: filling(134203, '红豆沙'),
  HAWTHORN: filling(134204, '山楂酱'),
  TEA: filling(134205, '抹茶粉'),
  BEAN_BALL: riceBall(100772, '豆沙汤圆'),
  PEANUT_BALL: riceBall(100773, '花生汤圆'),
  HAWTHORN_BALL: riceBall(100774, '山楂汤圆'),
  TEA_BALL: riceBall(100775, '抹茶汤圆'),
  SESAME_BALL: riceBall(100776, '芝麻汤圆'),
  GIFT: box(134206, '元宵礼盒', 3, score(3000), { id: PropId.LOCK, count: 1 }),
  GREEN_KEY: box(134207, '青莲钥匙', 1, score(2000)),
  RED_KEY: box(134208, '红莲钥匙', 2, score(6000), { id: PropId.LAMP, count: 1 }),
  GOLD_KEY: box(134209, '金莲钥匙', 3, score(15_000), { id: PropId.BRASS_MISSILE, count: 1 }),
};

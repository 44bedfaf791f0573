/*
 * Defines the tokens that send out ships, the hourglass that shortens a voyage, and the chests the
 * ships bring back. A chest holds its awards as text, and a larger one has a higher quality and
 * more beans or other goods.
 */
import { contentsText } from '../data/contents';
import { type Award, prop, PropId, PropType, soldFor } from '../data/props';

/**
 * `contentsText` writes the awards into `quantity`, so what a chest holds is set by the arguments
 * after its quality. It can be used, but gets no sale price.
 */
const box = (id: number, name: string, quality: number, ...contents: Award[]) =>
  prop(id, name, quality, '深海探险带回的宝箱，打开可获得其中的宝物', {
    type: PropType.TOOL,
    canuse: 1,
    quantity: contentsText(contents),
  });

/**
 * Ten pieces at 130 sell for as much as one small token at 1300; keep the two prices in step.
 */
export const props = {
  SMALL_TOKEN: prop(100888, '小型船令', 1, '深海探险活动中用于派出小型探险船', soldFor(1300)),
  SMALL_TOKEN_PIECE: prop(100889, '船令碎片', 1, '深海探险活动中可合成小型船令', soldFor(130)),
  MIDDLE_TOKEN: prop(140801, '中型船令', 2, '深海探险活动中用于派出中型探险船', soldFor(4500)),
  BIG_TOKEN: prop(140802, '大型船令', 3, '深海探险活动中用于派出大型探险船', soldFor(12_000)),
  HOURGLASS: prop(140803, '时光沙漏', 2, '深海探险活动中可使航行缩短1小时', soldFor(300)),
  SMALL_BOX: box(
    140811,
    '浅海宝箱',
    1,
    { id: PropId.SCORE, count: 1000 },
    { id: PropId.LOCK, count: 1 },
    { id: PropId.FREEZE, count: 1 },
  ),
  MIDDLE_BOX: box(
    140812,
    '深海宝箱',
    2,
    { id: PropId.SCORE, count: 3000 },
    { id: PropId.DIAMOND, count: 5 },
    { id: PropId.LOCK, count: 2 },
    { id: PropId.LAMP, count: 1 },
  ),
  BIG_BOX: box(
    140813,
    '海沟宝箱',
    3,
    { id: PropId.SCORE, count: 8000 },
    { id: PropId.DIAMOND, count: 10 },
    { id: PropId.BRASS_MISSILE, count: 1 },
    { id: PropId.LOCK, count: 3 },
    { id: PropId.FREEZE, count: 3 },
  ),
};

/*
 * Defines the vouchers for gear, built from data, and the materials that raise a cannon's stars or
 * buy wings. A voucher's term decides its text, quality and price at once.
 */
import { MATERIAL_SOURCE, VOUCHERS } from '../data/gear';
import { prop, PropType, soldFor } from '../data/props';

const MATERIAL = { type: PropType.MATERIAL, ...soldFor(50) };

const vouchers = VOUCHERS.map(({ propId, name, days, iconId }) => {
  // No days, or zero, means for ever. With 7 days the term reads 7天, the quality is 2 and the
  // price 500; without, they are 永久, 3 and 20,000.
  const term = days ? `${days}天` : '永久';
  const usable = { canuse: 1, type: PropType.TOOL, displayid: String(iconId), ...soldFor(days ? 500 : 20_000) };
  // `as const` keeps this a pair of key and item, so that `Object.fromEntries` can keep the item's
  // type.
  return [
    `VOUCHER_${propId}`,
    prop(propId, `${name}(${term})`, days ? 2 : 3, `使用后获得${name}，${term}有效；已永久拥有时换得绿钻`, usable),
  ] as const;
});

export const props = {
  ...Object.fromEntries(vouchers),
  STAR_STONE: prop(192_001, '升星石', 1, `炮台升星的基础材料，${MATERIAL_SOURCE}`, MATERIAL),
  STARDUST: prop(192_002, '星辉精华', 2, `炮台升星的进阶材料，${MATERIAL_SOURCE}`, MATERIAL),
  STAR_CORE: prop(192_003, '星核', 3, `炮台升星的稀有材料，${MATERIAL_SOURCE}`, MATERIAL),
  PLUME: prop(192_004, '幻羽', 2, `可兑换翅膀，${MATERIAL_SOURCE}`, MATERIAL),
};

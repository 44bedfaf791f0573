/** The bosses of the cave and of its tower, from the first level. Higher levels meet the last again. */
export const CAVE_BOSSES = [
  '野猪精',
  '蛤蟆精',
  '蝙蝠精',
  '灰狼妖',
  '蜘蛛精',
  '青蛇妖',
  '黑熊怪',
  '白骨夫人',
  '九尾妖狐',
  '牛魔王',
] as const;

/** The tower's packs, the smallest first: their price in tickets, and how many swords or how much stamina they hold. */
export const TOWER_PACKS = [
  { price: 60, swords: 6, stamina: 30 },
  { price: 300, swords: 35, stamina: 170 },
  { price: 680, swords: 85, stamina: 400 },
] as const;

/** How many swords an attack spends. */
export enum FireType {
  one = 1,
  all = -1,
}

/** The packs of the tower. */
export enum TowerGiftType {
  swords,
  stamina,
}

/** The numbers of the fish kinds and the classes that they fall into. */

import { range } from '../range';

export const FISHNAMETYPE = {
  MERMAID: 23,
  ALLSCREENBOMFISH: 28,
  CHANGE: 68,
  PIRATES: 69,
  OCTOPUS: 70,
  PIRATESSHIP: 71,
  GOLDFROG: 73,
  CROCODILE: 74,
  DRAGONKING: 76,
  SHELL: 77,
  BLACKHOLE: 78,
  CARDFISH: 79,
  LION: 86,
  BONUS: 89,
  CRYSTALFISH: 90,
  POSEIDON: 91,
  LUCKYCARP: 94,
  ARMEDCRAB: 95,
  JINGSHIFISH: 96,
  LANDGOD: 97,
  DRILLINGBIT: 98,
  YUDI: 104,
  QBT: 112,
  LONGZHU: 113,
  QIXIANNV: 114,
  SUNWUKONG: 115,
  LZS: 116,
  GAOYANEI: 117,
  LINNIANGZI: 118,
  LINCHONG: 119,
  RABBIT: 129,
  BANNAN: 130,
  PANJINLIAN: 131,
  XIMENQING: 132,
  WUSONG: 134,
  BAIEHU: 135,
  WORLDCUP: 139,
  SNOWMONSTER: 140,
  SHENZIJIA: 141,
  SHENZIYI: 142,
  SHENZIBING: 143,
  SHENZIDING: 144,
  SHINVJIA: 145,
  SHINVYI: 146,
  SHINVBING: 147,
  SHINVDING: 148,
  HMDR: 149,
  WRJL: 150,
  YDN: 151,
  MDS: 152,
  AODING: 153,
  ZHOUSHI: 154,
  TangYuan: 155,
  LIUBEI: 156,
  GUANYU: 157,
  ZHANGFEI: 158,
  SUNSHANGXIANG: 159,
  YUANSHAO: 160,
  YUANYANGJIAN: 161,
  SOLDJIA: 162,
  SOLDYI: 163,
  COPJIA: 164,
  COPYI: 165,
  JIAOFEIXIWEN: 166,
  TAOHUAYAO: 167,
  BINGXUENVHUANG: 168,
  JOKER: 169,
  FUTUJNH: 170,
  HOUTU: 173,
  CAOCAO: 174,
  SIMAYI: 175,
  GUOJIA: 176,
  DIANWEI: 177,
  XUCHU: 178,
  ZHENGJI: 179,
  RED_MECHA: 181,
  BLUE_MECHA: 182,
  YELLOW_MECHA: 183,
  NIULANG: 184,
  ZHINV: 185,
  CZXR: 186,
  ZHOUYU: 187,
  ZHUGELIANG: 188,
  GUOQINGHUACHE: 189,
  SHUIMO: 190,
  MEITUANDAISHU: 191,
  BEIKEMEIRENYU: 192,
  XUANTIANZHIZHUN: 193,
  SHENGDANMILU: 194,
  POWERZHANGYU: 195,
  ZHANGJIAO: 196,
  LVBU: 197,
  LIUBIAO: 198,
  SUNCE: 199,
  DONGZUO: 200,
  AZUREDRAGON: 201,
  ROSEFINCH: 202,
  DIAOCAN: 208,
  CAKE: 209,
  NIANSHOU: 210,
  DRAGON: 211,
  FLOWER_GOD: 212,
  MIN_LOONG: 213,
  JULINGSHEN: 214,
  LEIGONGDIANMU: 215,
  TAIBAIJINXING: 216,
  CHIGUOTW: 217,
  GUANGMUTW: 218,
  ZENGZHANGTW: 219,
  DUOWENTW: 220,
  NEZHA: 221,
  ERLANGSHEN: 222,
  TBTJ: 223,
  SHENXIANSHINV: 224,
  QIANLIYAN: 225,
  SHUNFENGER: 226,
  GUANSHOUZHIWANG: 227,
  GAOLINGXUEGUAI: 228,
} as const;

/** A kind's class decides its prefab, its add-on and what its catch takes along. */
export const FishClass = {
  NONE: -1,
  GREEFISH: 0,
  BLUEFISH: 1,
  ONEALLFISH: 2,
  REDFISH: 3,
  ALLFISH: 4,
  NORMALFISH: 5,
  BOSSFISH: 6,
} as const;
export type FishClass = (typeof FishClass)[keyof typeof FishClass];

/** Kind → child kind: the small fish that a composite is made of, or that its catch takes along. */
export type KindTable = ReadonlyMap<number, number>;

const madeOfSmallFish = (first: number, last: number): KindTable =>
  new Map(range(first, last).map((kind, i) => [kind, i + 1]));
const madeOfThemselves = (kinds: number[]): KindTable => new Map(kinds.map(kind => [kind, kind]));

export const GREEN_FISH = madeOfSmallFish(52, 61);
export const BLUE_FISH = madeOfSmallFish(42, 51);
export const ONE_ALL_FISH = madeOfSmallFish(29, 38);
export const RED_FISH = madeOfSmallFish(62, 66);
export const BLUE_AND_GREEN_FISH: KindTable = new Map([...GREEN_FISH, ...BLUE_FISH]);
export const ALL_KILL_FISH = madeOfThemselves([28]);
export const BOSS_FISH = madeOfThemselves([69, 70, 71, 73, 84, 85, 86, 87, 91]);
export const NORMAL_FISH = madeOfThemselves(
  range(1, 16).concat(18, 19, 21, 23, 24, 27, 28, 68, 72, 74, 75, 76, 77, 89, 90, 96, 97),
);

/** An all-kill catch spares these. */
export const ALL_KILL_EXEMPT: ReadonlySet<number> = new Set([
  89, 90, 94, 95, 97, 98, 99, 102, 103, 104, 106, 107, 110, 111,
]);

/** The order matters: the bomb is in two tables and counts as normal. */
const CLASS_TABLES: [FishClass, KindTable][] = [
  [FishClass.NORMALFISH, NORMAL_FISH],
  [FishClass.BOSSFISH, BOSS_FISH],
  [FishClass.REDFISH, RED_FISH],
  [FishClass.BLUEFISH, BLUE_FISH],
  [FishClass.GREEFISH, GREEN_FISH],
  [FishClass.ONEALLFISH, ONE_ALL_FISH],
  [FishClass.ALLFISH, ALL_KILL_FISH],
];

export function classOfKind(kind: number): FishClass {
  return CLASS_TABLES.find(([, table]) => table.has(kind))?.[0] ?? FishClass.NONE;
}

/** A special fish and those that it takes along are worth no more than this, or a bomb in a full sea would hardly ever go off. */
export const MOST_WORTH_AT_ONCE = 300;

/** Which other kinds the catch of a special kind takes along; nothing for an ordinary kind. */
export function coverageOfKind(kind: number): ((other: number) => boolean) | undefined {
  if (ALL_KILL_FISH.has(kind)) return other => !ALL_KILL_FISH.has(other) && !ALL_KILL_EXEMPT.has(other);
  const child = ONE_ALL_FISH.get(kind) ?? RED_FISH.get(kind);
  if (child) return other => other === child;
  if (GREEN_FISH.has(kind)) return other => GREEN_FISH.has(other);
  if (BLUE_FISH.has(kind)) return other => BLUE_AND_GREEN_FISH.has(other);
  if (BOSS_FISH.has(kind)) return other => BOSS_FISH.has(other);
  return undefined;
}

/** A pirate ship's banner drives all other fish away that have come within so long of its call. */
export const SHIP_SWEEPS_MS = 2000;

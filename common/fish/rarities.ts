/** The bosses of the plays, and the fish whose catch brings more than its worth. Each is a puppet with a script. */

const ROWS: [kind: number, name: string, worth: number, speed: number, width: number, height: number][] = [
  [71, '海盗船', 200, 40, 480, 440],
  [76, '深海龙王', 300, 46, 340, 300],
  [78, '黑洞鱼', 30, 62, 190, 170],
  [79, '卡牌鱼', 40, 62, 200, 180],
  [86, '狮王', 500, 40, 380, 380],
  [90, '水晶鱼', 60, 66, 190, 160],
  [91, '海神', 500, 40, 340, 420],
  [94, '幸运锦鲤', 160, 60, 250, 220],
  [95, '武装蟹', 140, 54, 230, 210],
  [96, '晶石鱼', 50, 60, 190, 180],
  [97, '土地公', 150, 54, 200, 240],
  [98, '钻头鱼', 120, 60, 240, 190],
  [104, '玉皇大帝', 500, 38, 380, 380],
  [106, '哪吒', 400, 40, 340, 360],
  [107, '年兽', 450, 40, 360, 340],
  [110, '金甲玉帝', 500, 40, 340, 380],
  [112, '爱神', 180, 58, 220, 230],
  [181, '赤焰机甲', 400, 40, 320, 350],
  [182, '寒冰机甲', 450, 40, 320, 350],
  [183, '雷霆机甲', 500, 40, 320, 350],
  [195, '北海巨妖', 500, 40, 420, 420],
  [201, '东海龙王', 500, 40, 330, 370],
  [202, '朱雀', 500, 40, 440, 400],
  [227, '怪兽之王', 500, 40, 420, 420],
  [228, '高岭雪怪', 500, 40, 420, 420],
];

/**
 * These go into `SPECIES` as they are, so `as const` is needed to keep `size` a pair rather than a
 * `number[]`. The longer side decides how deep a fish swims: 190 by 170 gives (190 - 130) / 120 =
 * 0.5 in `sinkOf`. No measure word is set, so `quarry` counts them with 条.
 */
export const RARE_SPECIES = ROWS.map(([kind, name, worth, speed, width, height]) => ({
  kind,
  name,
  worth,
  speed,
  size: [width, height] as const,
  school: 1,
}));

/**
 * Derived from the same rows, so a new row enters both exports.
 */
export const RARE_KINDS: ReadonlySet<number> = new Set(ROWS.map(([kind]) => kind));

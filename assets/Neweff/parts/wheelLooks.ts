import type { ToneName } from '@game/assets/theme/tokens';

/** How one wheel differs from the others. */
export interface WheelLook {
  tone: ToneName;
  /** The glyph that stands in for a fish without a body. */
  emblem: string;
  /** A wheel without a title of its own shows the tip of its fish. */
  title?: string;
}

const look = (tone: ToneName, emblem: string, title?: string): WheelLook => ({ tone, emblem, title });

export const WHEEL_LOOKS: Readonly<Record<string, WheelLook>> = {
  'zhuanpan-lv1': look('blue', 'money-bag'),
  'zhuanpan-lv2': look('purple', 'money-bag'),
  'zhuanpan-boss': look('red', 'crown'),
  'zhuanpan-specialfish': look('teal', 'crown'),
  'zhuanpan-shuijingliquan': look('pink', 'admission-tickets', '水晶礼券'),
  'zhuanpan-shuijing': look('teal', 'gem-stone', '晶石满仓'),
  'zhuanpan-bom': look('orange', 'collision', '暴击'),
  turntable_s3: look('orange', 'crown', '名将来降'),
  turntable_s4: look('purple', 'crown', '群雄逐鹿'),
  turntable__xyjl: look('red', 'fish', '幸运锦鲤'),
  turntable_ynhk: look('orange', 'collision', '一击必杀'),
  turntable_wm2: look('go', 'watermelon', '瓜熟蒂落'),
  turntable_hjj: look('orange', 'banana', '金猴献宝'),
  turntable_cnhk: look('pink', 'peach', '仙桃献寿'),
  turntable_xwzj: look('blue', 'snowflake', '雪域宝藏'),
  turntable_iceFireQueen: look('blue', 'snowflake', '冰雪女皇'),
};

/** The look of the great bosses' wheels. */
export const BOSS_LOOK = look('red', 'crown', '击败首领');

/** The kinds that are shown by a picture, and its glyph. */
export const PICTURED_FISH: Readonly<Record<number, string>> = { 95: 'crab', 97: 'old-man', 98: 'nut-and-bolt' };

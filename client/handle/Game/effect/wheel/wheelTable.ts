import { range } from '@game/common/range';

/** Kinds whose wheel is named after their number. */
const NUMBERED = [181, 182, 183, 186, range(190, 194), range(196, 200), range(208, 222)].flat();

/** The wheels' prefabs in "Neweff/", and the kinds of fish that each serves. -1 is the continue-fire wheel. */
export const KINDS_BY_WHEEL: Readonly<Record<string, readonly number[]>> = {
  'zhuanpan-lv1': [16, 18, 74, 75, 104, 173, 184, 185, 203, 204, 205, 206, 9001, 9002],
  'zhuanpan-lv2': [-1, 0, 19, 21, 71, 77],
  'zhuanpan-boss': [23, 28, 68, 69, 72, 76, 88, 89, 102, 103],
  'zhuanpan-shuijingliquan': [90],
  'zhuanpan-shuijing': [96],
  'zhuanpan-specialfish': [95, 97, 98],
  turntable_s3: range(156, 161),
  turntable_s4: [...range(174, 179), 187, 188],
  turntable__xyjl: [94],
  turntable_wm1: [111],
  turntable_flzt: [113],
  turntable_zyxn: [114],
  turntable_dnlg: [115],
  turntable_lbsz: [129],
  turntable_hjj: [130],
  turntable_xwzj: [140],
  turntable_cnhk: [167],
  turntable_iceFireQueen: [168],
  turntable_joker: [169],
  turntable_ftjnh: [170],
  turntable_gqhc: [189],
  ...Object.fromEntries(NUMBERED.map(kind => [`turntable_${kind}`, [kind]])),
};

/** Wheels that the way of a catch chooses, whatever the fish. */
export const EVENT_WHEELS = { crit: 'zhuanpan-bom', wingKill: 'turntable_ynhk', bean: 'turntable_wm2' } as const;

export const wheelPath = (name: string): string => `Neweff/${name}`;

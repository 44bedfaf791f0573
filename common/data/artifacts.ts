/** The artifacts' names by id, from 1. */
export const ARTIFACT_NAMES = [
  '定海神针',
  '乾坤宝葫',
  '东皇神钟',
  '聚财金鼎',
  '避水灵珠',
  '噬魂魔剑',
  '幽冥魔灯',
  '碧玉如意',
  '月华宝镜',
  '揽月羽扇',
];

export const Realm = { TianJie: 1, FanJie: 2, MoJie: 3 } as const;

/** What stands for the stars of an artifact that is not active, or ready to be activated. */
export const Dormant = { wjh: -1, kjh: -2 } as const;

/** What an upgrade names in the place of a prop. */
export const Upgrade = { activate: -1, star: 0 } as const;

/** These artifacts grow with the stars of the player's cannons and of his wings. */
export const MOON_ARTIFACTS = [9, 10];

/** The name under which the online award's gain is asked for. */
export const ONLINE_AWARD_SOURCE = 'SYS_3';

/** The state of the artifact that the combat power promises: ready to be activated, not yet, or active. */
export const PowerStatus = { READY: 1, LOCKED: 2, ACTIVE: 3 } as const;

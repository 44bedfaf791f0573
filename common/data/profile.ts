export const Gender = { WOMAN: 0, MAN: 1 } as const;

/** Heads and borders number the same three states differently. */
export const HeadStatus = { IN_USE: 1, LOCKED: 2, UNLOCKED: 3 } as const;
export const BorderStatus = { LOCKED: 0, UNLOCKED: 1, WORN: 2 } as const;

export const HeadType = { MAN: 1, WOMAN: 2, VIP: 3 } as const;
export const BorderOpt = { WEAR: 1, LEVEL_UP: 2 } as const;
export const BindResult = { BOUND: 1, WRONG_CODE: 2, TAKEN: 3 } as const;

/** By border id, the player's level that unlocks it. Border 0 is the plain ring, which is not listed. */
export const BORDER_LEVELS = [0, 1, 10, 20, 30, 45, 60, 80, 100];

/** What unlocks a head border. */
export const borderCondition = ({ unlockLevel }: { unlockLevel: number }): string =>
  unlockLevel ? `${unlockLevel}级解锁` : '活动获取';

export const FACES_PER_GENDER = 6;
export const RENAME_COSTS = [0, 10_000, 50_000];

/** The last price holds for every later change. */
export const renameCost = (costs: readonly number[], done: number): number | undefined =>
  costs[Math.min(done, costs.length - 1)];

/** A Chinese character counts as two. */
export function isNicknameLength(name: string): boolean {
  const { length } = name.replace(/[\u4e00-\u9fa5]/g, '__');
  return length >= 4 && length <= 16;
}

export const isPasswordLength = ({ length }: string): boolean => length >= 6 && length <= 32;

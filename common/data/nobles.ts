export enum HonourNobleEnum {
  CIVILIAN,
  QISHI,
  ZIJUE,
  BOJUE,
  GONGJUE,
  GUOWANG,
  HUANGDI,
}

/** By rank. */
export const NOBLE_NAMES = ['平民', '骑士', '子爵', '伯爵', '公爵', '国王', '皇帝'];
export const NO_HEAD = -1;
export const NOBLE_HEADS = [NO_HEAD, NO_HEAD, 12, 13, 14, 15, 16];

export enum HonourNoblePrivilegeEnum {
  SCORE = 1,
  GIFT_REBATE,
  RANK,
  WEEK_WELFARE,
  HEAD,
  NOTIFY,
  PRIVITE_ROOM,
  DOUBLE_BEAN,
}

/** Who hears that a noble has come. */
export const NoticeReach = { ROOM: '1', GAME: '2' } as const;
/** In the place of a number of seat locks. */
export const UNLIMITED = -1;

export enum NobleOpt {
  WEEK = 1,
  TASK = 2,
  MEDAL_GOODS = 3,
  MEDAL_PACK = 4,
  SCORE_GOODS = 5,
  SUPER_GIFT = 8,
  DOUBLE_CARD = 9,
  FREE_GIFT = 10,
}

export enum NobleShelf {
  MEDAL_GOODS = 1,
  MEDAL_PACKS,
  SCORE_GOODS,
}

export enum WeekWelfareStatus {
  NOT_YET,
  CLAIMABLE,
  CLAIMED,
  RANK_TOO_LOW,
}

/** Where a noble has appeared: in the game, or in the hearer's room. */
export const NobleNotice = { GAME: 1, ROOM: 2 } as const;

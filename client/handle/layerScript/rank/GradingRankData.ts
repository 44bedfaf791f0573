/*
 * Translates between the order of the tabs and the server's numbers for the same boards, and holds
 * the tabs' colours and the worship states.
 */
import { Worship } from '@game/common/data/ranks';
/** In the order of the tabs. */
export enum RankTypeEnum {
  COMBAT = 1,
  RECHARGE,
  SCORE,
  PROP,
  BUTTLE,
  NOBLE,
}

/** The server's numbers. */
export enum OldRankTypeEnum {
  RECHARGE = 1,
  SCORE,
  PROP,
  BUTTLE,
  COMBAT,
  NOBLE,
}

/**
 * The two orders differ: COMBAT is 1 among the tabs and 5 for the server. An unknown number gives
 * undefined, which callers have to handle.
 */
export const RankTypeMap: Partial<Record<number, OldRankTypeEnum>> = {
  [RankTypeEnum.COMBAT]: OldRankTypeEnum.COMBAT,
  [RankTypeEnum.RECHARGE]: OldRankTypeEnum.RECHARGE,
  [RankTypeEnum.SCORE]: OldRankTypeEnum.SCORE,
  [RankTypeEnum.PROP]: OldRankTypeEnum.PROP,
  [RankTypeEnum.BUTTLE]: OldRankTypeEnum.BUTTLE,
  [RankTypeEnum.NOBLE]: OldRankTypeEnum.NOBLE,
};

/**
 * Turned round from the map above, so both agree. `Object.entries` gives its keys as strings,
 * hence `Number`: "1" with 5 becomes 5 with 1.
 */
export const RankTagIndexMap: Partial<Record<number, RankTypeEnum>> = Object.fromEntries(
  Object.entries(RankTypeMap).map(([type, rankId]) => [rankId, Number(type)]),
);

export const ColorConfig = {
  UN_CHOOSE_COLOR: '#AE6327',
  CHOOSE_COLOR: '#C23F00',
  DAY_CHOOSE_COLOR: '#912600',
  DAY_UNCHOOSE_COLOR: '#DE8D74',
};

/** An entry can't be worshipped, has been, or can be. */
export const RankMBStatus = { UNMB: Worship.NO, YMB: Worship.DONE, MB: Worship.YES } as const;

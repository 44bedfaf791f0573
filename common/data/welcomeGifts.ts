/** The state of one of a newcomer's seven days. */
export enum DayStatus {
  MISSED = -2,
  NOT_YET = -1,
  CLAIMABLE = 0,
  CLAIMED = 1,
}

export const GIFT_DAYS = 7;
export const SEVEN_DAY_ACTIVITY = 501;
export const RETURN_ACTIVITY = 11;

/** What a player who has been away for long can claim. */
export const ReturnAward = { DAILY: 1, RECHARGE: 2, FISHING: 3 } as const;

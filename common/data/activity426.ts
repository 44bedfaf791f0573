/**
 * Numbers the requests from 1 to 4, and a day's states from 0 to 3.
 */
export enum Option {
  CLAIM_DAY = 1,
  BUY_SUPER,
  CLAIM_TASK,
  EXCHANGE,
}

export enum DayStatus {
  COMING,
  CLAIMABLE,
  CLAIMED,
  MISSED,
}

/** What the event's one command is asked for. */
export const Option = {
  SIGN: 1,
  BATTLEPASSSHENLONG: 2,
  BATTLEPASSGETAWARD: 3,
  DRAW: 4,
  AttackLottery: 5,
  DANCE: 6,
  CALL: 7,
  MERGE: 8,
  EXCHANGE: 9,
  CollectLottery: 10,
  LINE: 11,
  FIRE: 12,
  TASK: 13,
  CLAIM_WISH: 14,
} as const;

/** Sent instead of a number of balls: it offers what is still needed, and lets the dragons dance. */
export const DANCE = -1;

export const LanternState = { CLAIMED: 1, TO_COME: 2, DUE: 3 } as const;

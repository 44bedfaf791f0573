/** What the festival's one command for all claims can do. */
export const Operation = {
  CLAIM_CHEST: 1,
  ANSWER: 2,
  MAKE: 3,
  CRIT: 4,
  BUY_POT: 5,
  CLAIM_SPENDING: 6,
  OPEN_BOX: 7,
  EXCHANGE: 8,
  BUY_TRY: 9,
} as const;

export const ChestState = { CAN_SIGN: 1, UN_SING: 2, ALREADY_SIGN: 3 } as const;
export const LanternState = { ANSWER: 1, COUNT_DOWN: 2, LOCK: 3, ALREADY_ANSWER: 4 } as const;
export const RiddleState = { OPEN: 1, FAILED: 2, OPEN_AGAIN: 3, SOLVED: 4 } as const;
/** One answer of a riddle. */
export const AnswerState = { NO_CHOOSE: 0, ERROR: 1, RIGHT: 2 } as const;
/** One price of a prize. */
export const CostState = { DUIHUAN: 1, LOCK: 2, ALREADY_DUIHUAN: 3 } as const;

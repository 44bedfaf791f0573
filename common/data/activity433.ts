export const Option = { SIGN: 1, LOTTERY: 2, TASK: 3, EXCHANGE: 4, LOTTERYAWARD: 5 } as const;

/** How often the lottery is drawn. `ALL` is as often as the player can pay for. */
export const Draw = { ONE: 1, ALL: 2 } as const;

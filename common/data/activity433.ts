export const Option = { SIGN: 1, LOTTERY: 2, TASK: 3, EXCHANGE: 4, LOTTERYAWARD: 5 } as const;

/** The tiers of the investment plan, with the money that each costs and that its append costs. */
export const INVESTMENT_TIERS = [
  { name: '青铜', money: 50, appendMoney: 3 },
  { name: '黄金', money: 328, appendMoney: 1 },
  { name: '钻石', money: 648, appendMoney: 1 },
];

/** Whether a level's return can be claimed. */
export const ReturnState = { WAITING: 0, READY: 1, CLAIMED: 2 } as const;

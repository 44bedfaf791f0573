/** By VIP level: the recharge total, in money, that reaches it. */
export const VIP_RECHARGES = [0, 6, 30, 100, 300, 600, 1200, 2500, 5000, 10_000, 20_000];

/** By VIP level: what a minute at a seat brings. */
export const EXPERIENCE_PER_MINUTE = [1, 2, 3, 4, 5, 6, 8, 10, 20, 30, 40];

export const HIGHEST_VIP = VIP_RECHARGES.length - 1;

export const vipFor = (recharged: number): number => VIP_RECHARGES.findLastIndex(needed => needed <= recharged);

export const rechargeFor = (vip: number): number => VIP_RECHARGES[Math.min(vip, HIGHEST_VIP)];

/** What the VIP centre's one claim is for: a gift, or a task of the plan. */
export const VipAward = { GIFT: 1, PLAN: 2 } as const;

/** In the place of the plan's red point. */
export const NO_PLAN = -1;

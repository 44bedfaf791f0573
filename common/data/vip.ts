/** By VIP level: the recharge total, in money, that reaches it. */
export const VIP_RECHARGES = [0, 6, 30, 100, 300, 600, 1200, 2500, 5000, 10_000, 20_000];

export const HIGHEST_VIP = VIP_RECHARGES.length - 1;

export const vipFor = (recharged: number): number => VIP_RECHARGES.findLastIndex(needed => needed <= recharged);

export const rechargeFor = (vip: number): number => VIP_RECHARGES[Math.min(vip, HIGHEST_VIP)];

/** A lottery of its own for each of these cannons, named by the type of its activity. */
export const LOTTERY_CANNONS = [
  { type: 31801, name: '招财进宝', kind: 46 },
  { type: 31802, name: '东海天音', kind: 29 },
  { type: 31803, name: '战神巡天', kind: 36 },
] as const;

/** The type of the activity that gives a kind of cannon, if it is one of these. */
export const lotteryOf = (kind: number): number | undefined =>
  LOTTERY_CANNONS.find(cannon => cannon.kind === kind)?.type;

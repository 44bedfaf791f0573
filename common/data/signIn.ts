/** What a touch collects: the day's award alone, or with it what the month has brought. */
export const Collect = { ALL: -1, DAY: 0 } as const;

/** The beans that the day's best treasure hunters win, each with the last place that wins them. */
export const RANK_PRIZES = [
  [1, 2_000_000],
  [2, 1_000_000],
  [3, 500_000],
  [10, 100_000],
] as const;

/** The prizes that lie around a ring. */
export const RING_CELLS = 16;

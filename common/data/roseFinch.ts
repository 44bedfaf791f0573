/** The most that one god thunder pays. */
export const THUNDER_MOST_SCORE = 6_500_000;

/** The amounts in a draw's packets, in jiao, and the fired score that a draw needs. */
export const PACKETS = [10, 20, 50, 100, 500];
export const SCORE_PER_DRAW = 10_000;

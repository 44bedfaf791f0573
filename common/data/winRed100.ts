/** The amounts in a draw's packets, in jiao, and the fired score that a draw needs. */
export const PACKETS = [10, 20, 50, 100, 500];
export const SCORE_PER_DRAW = 10_000;
/** From what balance, in jiao, and from which VIP level on it can be exchanged. */
export const EXCHANGE_FROM = { limitMoney: 100, limitVip: 1 };

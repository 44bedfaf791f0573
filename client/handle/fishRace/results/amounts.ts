/**
 * Turns amounts into label text: 9999 stays "9999", 10000 becomes "1.0w".
 */
export const TEN_THOUSAND = 10_000;

/** "123.5w". */
export const inTenThousands = (amount: number): string => `${(amount / TEN_THOUSAND).toFixed(1)}w`;

export const shortAmount = (amount: number): string => (amount < TEN_THOUSAND ? `${amount}` : inTenThousands(amount));

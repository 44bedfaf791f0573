/** Once, or for as long as the arrows hit. */
export const Throw = { SINGLE: 1, SERIES: 2 } as const;

/**
 * Tells a supply that is due from one to come or over.
 */
export const SupplyStatus = { DUE: 1, TO_COME: 2, OVER: 3 } as const;

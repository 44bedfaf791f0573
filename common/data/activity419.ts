/**
 * Tells an open offer from one that is short or used up.
 */
export const OfferStatus = { OPEN: 1, SHORT: 2, USED_UP: 3 } as const;

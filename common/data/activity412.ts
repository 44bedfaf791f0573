/**
 * Says whether an offer is open or closed, counting from 1.
 */
export const OfferState = { OPEN: 1, CLOSED: 2 } as const;

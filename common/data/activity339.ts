/**
 * Numbers a lantern's states from 0, with claimable as the last.
 */
export const LanternStatus = { NOT_OPEN: 0, OPEN: 1, CLAIMABLE: 2 } as const;

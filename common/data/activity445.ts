/** What the event's shared command claims. For signing it has the numbers of `SignKind`. */
export const Option = { CLAIM_PASS: 4, CLAIM_TASK: 5, EXCHANGE: 6 } as const;

/** How many eggs of a floor are broken at once. */
export const Break = { ONE: 1, ALL: 2 } as const;

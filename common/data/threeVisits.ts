/** The cells of the way to the cottage, the first and the last included. */
export const VISIT_CELLS = 26;

/** The stage's award and the gift of the day are claimed. */
export const VisitOption = { STAGE: 1, GIFT: 2, WALK: 3 } as const;

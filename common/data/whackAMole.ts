export const HOLE_COUNT = 9;

/** The kinds of animal are numbered from the first to the last. */
export const ANIMAL_IDS = { first: 101, last: 107 } as const;

export const HitResult = { HIT: 1, MISSED: -1, NO_HAMMER: 0 } as const;

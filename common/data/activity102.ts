/** The `itemType` of what doesn't show what it holds. */
export const WRAPPED = 1;

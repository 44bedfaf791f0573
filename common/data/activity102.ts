/** The `itemType` of a drop that doesn't show what it holds. */
export const WRAPPED = 1;

/** The cells of the way to the cottage, the first and the last included. */
export const VISIT_CELLS = 26;

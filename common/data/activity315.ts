/** What stands at a page's sign. */
export const Flag = { HIDDEN: -1, QUIET: 0, DUE: 1 } as const;

/** The sizes that the centre's prefabs and pictures agree on. A page has its origin in its middle. */
export const CENTRE_SIZE = [1000, 560] as const;
export const PAGE_SIZE = [724, 484] as const;
export const ROW_SIZE = [208, 72] as const;
export const CLAIM_SIZE = [126, 54] as const;

/** How many of each piece a joker takes. */
export const PIECES_A_JOKER = 3;

export const Option = { SIGN: 1, TASK: 2, MAGIC: 3, EVIL: 4, EXCHANGE: 5, PICK: 6 } as const;

/** The two draws, as the request for their page names them. */
export const DrawType = { MAGIC: 1, EVIL: 2 } as const;

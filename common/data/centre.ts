/** The `allow` of an award in the activity centre. The last two are the sign-in's. */
export const Allow = { CLAIMED: -1, UNREACHED: 0, CLAIMABLE: 1, UNPAID: 2, MISSED: 3 } as const;

/** In a sign-in, the stage of the grand row, and the stage and `prize` that stand for making up a day. */
export const GRAND_STAGE = 0;
export const SUPPLEMENT = -1;

export const ShareStatus = { UNSHARED: 0, DUE: 1, TAKEN: 2 } as const;

export const WaveStatus = { COMING: 1, FALLING: 2, OVER: 3 } as const;

export const ThreefoldStatus = { CLAIMED: 0, CLAIMABLE: 1, CLOSED: 2 } as const;

export const GiveawayStatus = { OPEN: 0, FINISHED: 1, SUBMITTED: 2 } as const;

/** Where a task of the giveaway is done, if not in a room. */
export const GiveawayTarget = { MALL: -1, INVITATIONS: -2, RANKS: -3 } as const;

export const QuizState = { OPEN: 0, PASSED: 1, FAILED: 2, ENDED: 3 } as const;
export const QUIZ_LETTERS = ['A', 'B', 'C', 'D'];

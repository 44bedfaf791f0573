/** The rounds of a fight. */
export const Round = { BLESSING: 0, FIGHTING: 1, FINISHED: 2 } as const;

/** How a fighter has come out of a stage. */
export const Result = { LOSE: -1, NORMAL: 0, WIN: 1 } as const;

export const Climb = { SWEEP: 0, CHALLENGE: 1 } as const;

/** In the place of a page's number: the whole roster, for which the client asks after a change. */
export const WHOLE_ROSTER = -1;

/** Marks the tower's last page. */
export const LAST_PAGE = -1;

/** What the event's plays ask for with their shared command. */
export const Option = { KICK: 1, CLAIM_TASK: 2, CHALLENGE: 3, REFRESH_TEAMS: 4, CLAIM_MATCHES: 5 } as const;

/** What is done with the player's own cards. */
export const CardOption = { SET_ON: 1, TAKE_OFF: 2, UPGRADE: 3, BREAK_THROUGH: 4 } as const;

/** Where cards were won. Those of a room come by the same command. */
export const CardScene = { DRAWN: 0, ROOM: 1 } as const;

export const MatchStatus = { OPEN: 0, PLAYING: 1, WON: 2, LOST: 3 };

/** Which of the yields that an invited player brings have reached their most. */
export const Capped = { POINTS: 1, BEANS: 2 } as const;

export const InviteeStatus = { ONLINE: 1, OFFLINE: 2, LEFT: 3 } as const;

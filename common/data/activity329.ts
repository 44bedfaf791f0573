/** What the event's shared claim is for. */
export const Claim = { LOGINS: 1, TASKS: 2, REBATES: 3 } as const;

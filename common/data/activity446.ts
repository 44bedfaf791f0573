/**
 * Numbers requests in two separate sets, so 1 is `HELP` in one and `DRAW` in the other, and names
 * a charge's parts and states.
 */
export const NullOption = { HELP: 1, CLAIM_PASS: 2 } as const;
export const ParamOption = { DRAW: 1, CLAIM_TASK: 2, SIGN: 3, RECHARGE: 4, STACK_CAKE: 5 } as const;

/** What `ParamOption.RECHARGE` does with a day. */
export const Charge = { CLAIM_DAY: 1, REPAIR: 2, CLAIM_RUN: 3 } as const;
export const ChargeState = { MISSED: 0, UNPAID: 1, CLAIMABLE: 2, CLAIMED: 3, TO_COME: 4 } as const;

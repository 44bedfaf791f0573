/** What the event's plays ask for with their shared command. */
export const Option = { ROLL: 1, CLAIM_TASK: 2, BUY_TOKENS: 3, CLAIM_STEPS: 4 } as const;

export const StepAwardState = { CLAIMABLE: 0, CLAIMED: 1, UNFINISHED: 2 } as const;

/** The `status` of a request for a verification code: what the code will be good for. */
export const CodePurpose = { BIND_PHONE: 0, SAFE_CODE: 3, GIVING: 4, EXCHANGE: 5 } as const;

/** The `respcode` of its reply. */
export const CodeResult = { SENT: 1, FAILED: 2, NO_PHONE: 4 } as const;

export const VERIFY_CODE_LENGTH = 6;

/** The `status` of a request for a verification code that sets the safe code. */
export const SAFE_CODE_PURPOSE = 3;

export const SAFE_CODE_LENGTH = 6;

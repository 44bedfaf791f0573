/**
 * The length of a safe code, kept apart from `VERIFY_CODE_LENGTH`, which is also 6.
 */
export const SAFE_CODE_LENGTH = 6;

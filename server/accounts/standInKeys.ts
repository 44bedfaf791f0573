/** The keys that the stand-in shares with a client whose settings name none. */
export const STAND_IN_KEYS = { phoneBindKey: '0'.repeat(32), surveySalt: '0'.repeat(12) };

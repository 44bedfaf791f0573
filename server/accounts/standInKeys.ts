/** What the stand-in shares with a client whose settings name no keys of their own. */
export const STAND_IN_KEYS = { phoneBindKey: '0'.repeat(32), surveySalt: '0'.repeat(12) };

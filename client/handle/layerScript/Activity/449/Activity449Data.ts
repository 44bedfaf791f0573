/**
 * Holds the activity's code and its red point key.
 */
export const Activity449Config = { ACTIVITY_CODE: 449, HALL_RP: 'ACT_449' } as const;

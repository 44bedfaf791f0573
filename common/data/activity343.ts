/**
 * Tells a carp award for a task from one for a box.
 */
export const CarpAwardType = { TASK: 1, BOX: 2 } as const;

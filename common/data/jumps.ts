/** Tasks name the place where they are done by a jump code. This one stands for the event itself, whose page knows where. */
export const IN_THE_EVENT = -100;
/** A task that is done by waiting for another day leads nowhere: the player is told to come back. */
export const COME_BACK = -102;
/** The mall, for a task that any purchase does: it opens where the cheapest stands. */
export const ANY_PURCHASE = -103;
/** The view of the day's tasks. */
export const DAILY_TASKS = -101;

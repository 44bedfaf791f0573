/**
 * The path, without a closing slash, under which this event's pictures lie.
 */
export const look = 'fish/activity/448';

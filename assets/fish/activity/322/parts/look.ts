/**
 * Shared path prefix for this activity's pictures.
 */
export const look = 'fish/activity/322';

/**
 * For example, 'dome' becomes 'fish/activity/322/dome'.
 */
export const pictureOf = (name: string) => `${look}/${name}`;

/**
 * Builds the resource path of a title's picture, so id 1 ends in title/1.
 */
export const getTitleSpPath = (titleId: number): string => `fish/achievement/res/title/${titleId}`;

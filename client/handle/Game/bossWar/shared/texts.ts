/**
 * The number and the text that mean having no rank.
 */
export const UNRANKED = -1;
export const UNRANKED_TEXT = '未上榜';

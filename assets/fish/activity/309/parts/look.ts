/** The festivals' own look, and that of the edition for the rest of the year. */
export const festive = 'fish/activity/309';
export const joyful = 'fish/activity/buyuhuanleji';

/** What both show. */
export const res = (name: string): string => `${festive}/res/${name}`;

/** The hall shows this entrance at its full size. */
export const ENTRANCE_SIDE = 106;

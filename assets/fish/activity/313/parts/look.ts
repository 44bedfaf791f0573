export const look = 'fish/activity/313';

/** The path of one of the hunt's own pictures. */
export const res = (name: string): string => `${look}/res/${name}`;

export const look = 'fish/activity/321';

/** The path of one of the road's own pictures. */
export const res = (name: string): string => `${look}/res/${name}`;

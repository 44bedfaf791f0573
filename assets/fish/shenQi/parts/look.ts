/**
 * Holds the path prefixes shared by the feature's art and views.
 */
export const look = 'fish/shenQi';
export const RES = `${look}/res/`;

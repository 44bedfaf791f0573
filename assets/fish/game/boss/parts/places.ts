/**
 * The folder of the boss's pictures; `RES` already ends in a slash, so names are appended
 * directly.
 */
export const look = 'fish/game/boss';
export const RES = `${look}/res/`;

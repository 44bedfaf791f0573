/**
 * Holds the folder from which the world boss's pictures are loaded.
 */
export const look = 'fish/game/world_boss';
export const RES = `${look}/res/`;

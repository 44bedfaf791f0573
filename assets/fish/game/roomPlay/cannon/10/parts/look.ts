/**
 * The folders from which the game's picture paths are built.
 */
export const look = 'fish/game/roomPlay/cannon/10';
export const res = `${look}/res`;

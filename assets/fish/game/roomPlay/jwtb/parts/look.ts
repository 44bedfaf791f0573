/**
 * The path prefix that the hunt's pictures and sound effects share.
 */
export const look = 'fish/game/roomPlay/jwtb';

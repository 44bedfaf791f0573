/**
 * Root of this room's own pictures, with no trailing slash, so users append "/res/...".
 */
export const look = 'fish/game/roomPlay/fourSymbols/azureDragon';

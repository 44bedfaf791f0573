/**
 * Base path of the rose finch pictures, shared by art and views.
 */
export const look = 'fish/game/roomPlay/fourSymbols/rosefinch';
export const res = `${look}/res`;

/** Whose combat power is asked for. A piece of equipment is named by its id. */
export const PowerQuery = { PLAYER: 0, EQUIPMENT: 1 } as const;

/** What client and server both know of the fifth season's two sides. */

export const Camp = { NONE: 0, SHU: 1, WEI: 2 } as const;

/** How many fights are asked for. All is as many as the player can pay, up to ten. */
export const Fights = { ONE: 1, ALL: 2 } as const;

/** What client and server both know of the plays that a catch begins. */

export const CrabCannon = { FREE: 1, POWER: 2 } as const;

export const CarpSide = { LEFT: 0, RIGHT: 1 } as const;

export const sideOfFace = (face: number): number => (face <= 3 ? CarpSide.LEFT : CarpSide.RIGHT);

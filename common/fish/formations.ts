/** Where the fish of a formation swim. */
export const Direction = { RIGHT: 1, LEFT: 2, DOWN: 3, UP: 4 } as const;

/** Where those that swim right or left end. The left end is too near to hide a long fish. */
export const WALL_END = { RIGHT: 1540, LEFT: -200 } as const;

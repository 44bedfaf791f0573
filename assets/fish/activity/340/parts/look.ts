/**
 * Holds the asset folder and the board size that drawings and views share.
 */
export const look = 'fish/activity/340';

export const BOARD_SIZE = [884, 482] as const;

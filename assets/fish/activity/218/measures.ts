/**
 * Size of a tab plate, as width and height.
 */
export const TAB_SIZE = [224, 124] as const;
export const PANEL_SIZE = [680, 430] as const;

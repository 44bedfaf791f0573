export const look = 'fish/Season/season_4/freeselectgift';

/** What is picked lies on these, and is bought together. */
export const STALLS = {
  left: { title: '二选礼包', slots: 2, width: 316, x: -250 },
  right: { title: '四选礼包', slots: 4, width: 468, x: 162 },
} as const;
export type Stall = keyof typeof STALLS;

/** What both sides know of the fruit slot. Its cells count from 1, row by row from the top left. */

export const REELS = 5;
export const ROWS = 3;
export const CHAIRS = 8;
export const FRUIT_KINDS = 14;

/** The kinds that are more than a fruit. */
export const FruitKind = { BAR: 11, FREE: 12, JACKPOT: 13, SEVEN: 14 } as const;
export const FruitAwardType = { SCORE: 1, FREE: 2, JACKPOT: 3 } as const;

/** The lengths of a row of equal symbols that pay, in the order of the pay table. */
export const PAYING_COUNTS = [5, 4, 3];

/** The cells of each line, reel by reel. */
export const PAY_LINES = [
  [6, 7, 8, 9, 10],
  [1, 2, 3, 4, 5],
  [11, 12, 13, 14, 15],
  [1, 7, 13, 9, 5],
  [11, 7, 3, 9, 15],
  [1, 2, 8, 4, 5],
  [11, 12, 8, 14, 15],
  [6, 12, 13, 14, 10],
  [6, 2, 3, 4, 10],
];

/** The house keeps one percent of a win. */
export const netOf = (won: number): number => Math.floor((won * 99) / 100);

/** The most pieces: nobody looks through more, and so a damaged count costs no time. */
const MOST = 1000;

/** The pieces of a pile that the server has counted, each by itself. */
export const singles = <Pile extends { readonly count: number }>(pile: Pile): Pile[] =>
  Array.from({ length: Math.min(pile.count, MOST) }, () => ({ ...pile, count: 1 }));

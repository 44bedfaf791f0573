/** The hands of three cards: no hand, unmatched cards, a pair, three of a kind. */
export enum ServerCardsType {
  NoCardsType = 0,
  SanPai = 1,
  DuiZi = 2,
  BaoZi = 6,
}

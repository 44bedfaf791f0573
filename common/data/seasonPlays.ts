/** The codes of the seasons' smaller plays. */

/** The grades of the carts that travel to the capital. */
export enum EscortCartType {
  MYSTERY = 1,
  NORMAL,
  ADVANCED,
  LUXURY,
}

/** The state of a cart's last award: it is on the road, claimable or claimed. */
export enum EscortAwardState {
  UN_FINISH = 1,
  FINISH,
  ALREADY_GET,
}

/** How far a table of the feast is: a dish is eaten, then a cup is drunk, and then both are paid for. */
export enum TableState {
  LAID,
  EATEN,
  DRUNK,
  BOUGHT,
}

/** How far the gift of the eight trigrams is. */
export enum Season3BaGuaStateEnum {
  UN_CHOUJIANG,
  BUY,
  FINISH,
}

/** How ripe a plum on the tree is. A watering may bring it to the next. */
export enum SeasonPlumState {
  NULL,
  GREEN,
  RED,
  YELLOW,
  COLORFUL,
}

/** How many draws or drinks a request asks for. */
export const DrawCount = { ONE: 0, TEN: 1 } as const;

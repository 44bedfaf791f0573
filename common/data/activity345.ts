/** What the expedition's one command is asked for, and what its value means. */
export enum Operation {
  /** The day. */
  suplly = 1,
  /** The order's task. */
  merchantRefresh,
  merchantAward,
  /** The prop. */
  exchange,
  /** How many harpoons are offered. */
  seaMonster,
}

/** What lies under a cell of the treasure hunt. */
export enum JWTB_ENUM {
  GOLD = 1,
  MERMAN = 2,
  SKULL = 3,
  SILVER = 4,
}

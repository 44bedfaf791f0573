/** The states of a pack of the limited sale. */
export enum GIFT_STATE {
  BUY = 1,
  ALREADY_BUY,
  OVER,
  CANNOT_BUY,
}

/** The limited sale's view closes on any refusal that names it. */
export const LIMITED_SALE = '限购活动';

/** The statuses of a pack of the special discount. */
export const DiscountStatus = { LOCKED: 0, BOUGHT: 1, FOR_SALE: 2 } as const;

/** `isFirst` of tomorrow's treasure. */
export const TreasureDay = { NONE: 0, TOMORROW: 1, TODAY: 2 } as const;

/** What the beans and tickets that money buys are multiplied by. */
export const Recharge = { usual: 0, double: 1, triple: 3 } as const;

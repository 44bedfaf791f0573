/** The web shop's routes lie below this path. */
export const SHOP_API = '/index.php/Api/MpShop';

/** The web API may write a number as a text. */
type Numeric = number | string;

/** The `typeid`s that mean something to both sides. In the room, a `PROP` asks for a phone, and a `FORMLESS` for nothing. */
export const GoodsType = { PHONE_CREDIT: 1, PARCEL: 2, CARD: 3, PROP: 5, FORMLESS: 10 } as const;

/** What the web shop sells for crystal vouchers. */
export interface ShopItem {
  id: Numeric;
  shopname: string;
  itemid: Numeric;
  typeid: Numeric;
  daoju_id: Numeric;
  small_img: string;
  big_img: string;
  shopspend: Numeric;
  /** "0" keeps it off the pages. */
  homepage_display: Numeric;
}

export const OrderStatus = { WAITING: '0', ON_ITS_WAY: '1', DELIVERED: '2', CANCELLED: '3' } as const;

export interface ShopOrder {
  id: Numeric;
  orderid: string;
  shopname: string;
  insertdate_ts: Numeric;
  insertdate_ch: string;
  status: Numeric;
  typeid: Numeric;
  note1?: string;
  note2?: string;
}

/** The `itemType`s of the exchange shop. */
export const Delivery = { AT_ONCE: 0, BY_PHONE: 1 } as const;

/** The sub-tag whose personal limits count by the week. The others count by the day. */
export const WEEKLY_SUB_MENU = 2;

/** The `awardType` of an exchange for phone credit. */
export const PHONE_CHARGE_ID = 4;

/** What the exchange shop sells for fragments and tokens, as its configuration tells it. */
export interface ExchangeGood {
  itemId: number;
  name: string;
  /** The name of a picture among the shop's icons, or else a prop id. */
  icon: string;
  desc: string;
  mainMenu: number;
  subMenu: number;
  tokenCount: number;
  fragmentCount: number;
  buyMinVip: number;
  /** 0 without a limit. */
  selfBuyLimit: number;
  /** Free exchanges by VIP level: "level,count;level,count". */
  vipFreeCount: string;
  itemType: number;
}

export function freeCountOf({ vipFreeCount }: ExchangeGood, vip: number): number {
  const pairs = vipFreeCount.split(';').map(pair => pair.split(',').map(Number));
  return pairs.findLast(([level]) => level === vip)?.[1] ?? 0;
}

/** A pack of lucky beans on sale. Its id is the score packs' prefix and its price. */
export interface ChargeEntry {
  /** The price. */
  rechargemoney: number | string;
  /** The beans, in server units. */
  givecount: number | string;
  /** The end of the picture's path, after `MALL_SCOREICON_PATH`. */
  image: number | string;
}

/** A pack with everything that the recommendation mall shows. */
export interface BeanOffer extends ChargeEntry {
  cid: string;
  cname: string;
  /** The amount as a text. */
  formatcount: string;
  priceType?: number;
  /** Lucky bags that come with it. */
  redPackCount?: number | string;
  finalGain?: number;
  /** The kind of its corner, "1" to "3", and the text on it. */
  type?: string;
  exinfo?: string;
  /** "1" when a match card comes with it. */
  ic?: string;
}

export interface PropOffer {
  /** The pack. */
  id: string;
  name: string;
  desc: string;
  price: number;
  priceType?: number;
  propId: number;
  finalGain?: number;
  /** Beans that come with it. */
  gainScore?: number;
}

export const BEAN_LISTS = ['chargeMultiplePoints', 'chaozhijinbi', 'changgoujinbi'] as const;
export const PROP_LISTS = ['chaozhiprop', 'changgouprop'] as const;

/** `keyArrary` names the lists to show, each with a colon and its mark: 1 often bought, 2 of great value. */
export type Recommended = { keyArrary?: string[] } & (
  | { recommendType: 1; recommendItem: BeanOffer }
  | { recommendType: 2; recommendItem: PropOffer }
  | { recommendType?: 0 }
) &
  Partial<Record<(typeof BEAN_LISTS)[number], BeanOffer[]> & Record<(typeof PROP_LISTS)[number], PropOffer[]>>;

export interface ChargeList<Entry = ChargeEntry> {
  data: Entry[];
  /** The ids of the packs that may be recommended now. */
  liBaoIdSet: string[];
}

/** The pictures of bean and coupon packs are numbered from 1, the smallest heap, to this. */
export const BEAN_HEAPS = 6;

/** A pack of lucky beans on sale. Its id is the score packs' prefix and its price. */
export interface ChargeEntry {
  /** The price. */
  rechargemoney: number | string;
  /** The beans, in server units. */
  givecount: number | string;
  /** Follows `MALL_SCOREICON_PATH`. */
  image: number | string;
}

export interface ChargeList {
  data: ChargeEntry[];
  /** The ids of the packs that can be bought now. */
  liBaoIdSet: string[];
}

/** The pictures of bean packs are numbered from 1, the smallest heap, to this. */
export const BEAN_HEAPS = 6;

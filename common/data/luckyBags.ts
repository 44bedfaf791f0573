/** Who sends the bags that no player has sent: the sea, and the event that lets them fall. */
export const HOUSE_SENDERS = { sea: '渔场', rain: '红包雨' };

/** In the order in which they are bought. The number of each follows that of activity 347. */
export const LUCKY_BAGS = ['招喜福袋', '纳福福袋', '聚财福袋', '鸿运福袋', '金玉福袋', '齐天福袋'];

export const luckyBagId = (index: number): string => `3470${index + 1}`;

/** Which kinds are announced in which style. A kind in none of these gets the plain boss warning. */

const kinds = (...all: number[]): ReadonlySet<number> => new Set(all);

export const _newFishTips = kinds(69, 71, 73, 89, 112);
export const _bigTipsFish = kinds(113, 114, 115);
export const _seasonBossTipsFish = kinds(134, 157, 174, 187, 188, 197);
export const _godWarBossTipsFish = kinds(153, 154);
export const _simplyTipsFish = kinds(78, 79, 90, 94, 95, 96, 168, 169, 173, 210, 212, 213);

/** The kinds that the boss-warning event may announce. */
export const _lampFish = kinds(23, 28, 68, 69, 70, 71, 73, 89);

/** What a warning calls a kind in place of its name. */
export const WARNING_TITLES: Readonly<Record<number, string | undefined>> = { 112: '爱神降临' };

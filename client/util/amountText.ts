import { PROP_IDS } from '@game/common/ids';
import { addComma, getNumStrKeepPointTwo } from './math/amounts';
import { PropmultManager } from './PropmultManager';

/** How many of a prop, from the server's units, as the player reads it: 1.23亿, 1.5万 or 9999. */
export const awardCountText = (id: number, count: number, letters?: boolean): string =>
  getNumStrKeepPointTwo(count * PropmultManager.getPropMultByID(id), letters);

/** A score in the server's units, as the player reads it. */
export const amountText = (serverScore: number, letters?: boolean): string =>
  awardCountText(PROP_IDS.PROPDATA_LUCKYSCORE, serverScore, letters);

/** A score in the server's units, with every digit: 1,2345,6789. */
export const wholeAmountText = (serverScore: number): string =>
  addComma(PropmultManager.convertNumberByMultRate(serverScore));

/** A share in whole per cent, cut off. 100 × 0.29 is a little less than 29 in binary, and reads "29%" all the same. */
export const percentText = (share: number): string => `${Math.floor(Number((100 * share).toFixed(6)))}%`;

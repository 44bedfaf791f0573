import { BackpackManager } from '@game/client/util/BackpackManager';
import type { AwardItem } from '@game/client/util/records/sessionShapes';
import { featureOf } from '../bag/featureOf';
import type { PropExtras } from '../bag/PropFrameScript';

/** An award as the pop-up keeps it, whatever form its opener gave it. */
export interface Gain extends PropExtras {
  id: number;
  cnt: number;
}

/** The highest quality of a prop. */
const FINEST = 3;
const USABLE_TYPES = new Set([0, 1, 2, 6, 9, 10, 11, 12, 18, 21]);

export const toGain = (item: AwardItem): Gain => ({
  ...item,
  id: Number(item.id),
  cnt: Number(item.cnt ?? item.count),
});

/** One entry for each prop. Entries that are no prop are told apart by their picture. */
export function onDealSameProp(gains: readonly Gain[]): Gain[] {
  const merged: Gain[] = [];
  for (const gain of gains) {
    const same = merged.find(({ id, img }) => id === gain.id && (id > 0 || img === gain.img));
    if (same) same.cnt += gain.cnt;
    else merged.push({ ...gain });
  }
  return merged;
}

/** A single prize at most, as a play brings them one after another. The finest deserve the whole stage. */
export const isTrifle = (gains: readonly Gain[]): boolean =>
  gains.length <= 1 && gains.every(({ id }) => BackpackManager.getItemInfoForID(id).nQuality < FINEST);

/** Within one quality the smaller id leads, and the score follows every prop. */
export function finestFirst(gains: readonly Gain[]): Gain[] {
  const rankOf = ({ id }: Gain) => BackpackManager.getItemInfoForID(id).nQuality + (id === 0 ? 0 : 1 / id);
  return gains.toSorted((a, b) => rankOf(b) - rankOf(a));
}

/** The gains that the pop-up can open on the spot. */
export function onGetUseItems(gains: readonly Gain[]): Gain[] {
  return gains.filter(({ id, cnt }) => {
    const { nCanuse, nItemType, nPerconsume } = BackpackManager.getItemInfoForID(id);
    if (cnt < nPerconsume || featureOf(id)) return false;
    return nCanuse === 1 && USABLE_TYPES.has(nItemType) && BackpackManager.checkItemCanUse(id);
  });
}

/*
 * Turns an award into the number or the text shown for it; awardText puts the item's name before
 * what countTextOf returns.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';

/**
 * A count of 5 with a multiplier of 1000 gives 5000.
 */
export const shownCount = ({ id, count }: Award): number => count * PropmultManager.getPropMultByID(id);

/** Such as "2.5万", and "0" without an award. */
export const countTextOf = (award?: Award | null): string => (award ? awardCountText(award.id, award.count) : '0');

/** Such as "幸运豆x2.5万". */
export const awardText = (award: Award): string =>
  `${BackpackManager.getPropNameForId(award.id)}x${countTextOf(award)}`;

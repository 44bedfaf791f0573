import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';

export const shownCount = ({ id, count }: Award): number => count * PropmultManager.getPropMultByID(id);

/** Such as "2.5万". */
export const countTextOf = ({ id, count }: Award): string => awardCountText(id, count);

/** Such as "幸运豆x2.5万". */
export const awardText = (award: Award): string =>
  `${BackpackManager.getPropNameForId(award.id)}x${countTextOf(award)}`;

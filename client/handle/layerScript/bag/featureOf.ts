import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PropId } from '@game/common/data/props';

/** The feature in which a prop is spent, for those that the server doesn't open. It would refuse their use elsewhere. */
export function featureOf(propId: number): ViewDescriptor | undefined {
  const features: Record<number, ViewDescriptor> = {
    [PropId.TREASURE_CARD]: ViewConstantVals.DRAGONTREASURE,
    [PropId.HAMMER]: ViewConstantVals.QQLVIEWLAYER,
    [GameUtil.globalDataInfo.luckComponentPropId.simMoney]: ViewConstantVals.REDPACKCOMING,
    100547: ViewConstantVals.RICHMAN,
    100557: ViewConstantVals.GIFTLAYER,
    [PropId.GIFT_COUPON]: ViewConstantVals.GIFTLAYER,
  };
  return features[propId];
}

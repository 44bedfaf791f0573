import { prefabSeries } from '@game/assets/prefabSeries';
import {
  ActivityAnimationGameSpecialPosList,
  ActivityAnimationLeftList,
  ActivityAnimationRightList,
} from '@game/client/util/ConstantVals';

const pathOf = (type: number) => `fish/room/act_Icon/prefabs/act_${type}`;

/** Their icons have prefabs here: three count down, and one shows its event's figure. */
const MADE_BY_HAND = [348, 417, 423, 453];

/** The activities that bring no icon prefab of their own. */
const TYPES = Object.keys({
  ...ActivityAnimationGameSpecialPosList,
  ...ActivityAnimationLeftList,
  ...ActivityAnimationRightList,
})
  .map(Number)
  .filter(
    type =>
      !MADE_BY_HAND.includes(type) &&
      (ActivityAnimationLeftList[type]?.icon ??
        ActivityAnimationRightList[type]?.prefabs ??
        ActivityAnimationGameSpecialPosList[type]?.icon) === pathOf(type),
  );

export default prefabSeries(TYPES, pathOf, async type =>
  (await import('../../parts/activityIconOf')).activityIconOf(type),
);

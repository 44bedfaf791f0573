import type { Sample, Samples } from '@game/assets/Sample';
import type { AwardViewData } from '@game/client/util/gameutil/awards';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, PROPS } from '@game/common/data/props';

const popUp = (items: AwardViewData['items'], use: AwardViewData['use'] = '0'): Sample => ({
  loggedIn: true,
  view: ViewConstantVals.OPENAWARDLAYER,
  data: (): AwardViewData => ({ items, use, bLock: false, bOpenUse: true }),
});

export const samples: Samples = {
  awardOne: popUp([{ id: PropId.SCORE, cnt: 30_000 }]),
  awardPages: popUp(PROPS.slice(6, 17).map(({ id }, index) => ({ id, cnt: index + 1 }))),
  awardUse: popUp([{ id: PropId.LUCKY_CHEST, cnt: 1 }], '1'),
};

/*
 * Opens the mall on a chosen tab, in either the standard view or the recommended layout.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { MALL } = ViewConstantVals;
/**
 * A copy with another path, so the shared MALL entry stays unchanged.
 */
const RECOMMEND_MALL = { ...MALL, path: 'fish/mall/recommendMall' };

const mallAt = (type: MALLVIEWNAME, view = MALL): Sample => ({ scenario: 'mall', view, data: () => ({ type }) });

/**
 * Going by the types, mallGifts opens the Prop tab and mallCoupons the Gift tab.
 */
export const samples: Samples = {
  mallBeans: mallAt(MALLVIEWNAME.Score),
  mallGifts: mallAt(MALLVIEWNAME.Prop),
  mallCoupons: mallAt(MALLVIEWNAME.Gift),
  recommendMall: mallAt(MALLVIEWNAME.Recommon, RECOMMEND_MALL),
  recommendMallProps: mallAt(MALLVIEWNAME.Prop, RECOMMEND_MALL),
};

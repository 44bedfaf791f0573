/*
 * Declares the rank view of activity 317, typed with the reply that fills it.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { BossFightingRankListResp } from '@game/common/proto';

export const ViewConstantVals_317 = viewsIn('fish/activity/317', {
  RankLayer: typed<BossFightingRankListResp>({ file: 'RankLayer', name: '317_RankLayer' }),
});

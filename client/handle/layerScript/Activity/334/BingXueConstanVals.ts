import { viewsIn } from '@game/client/util/views/viewsIn';

/** The views of the ice-snow event. */
export const BingXueViewConstantVals = viewsIn('fish/activity/334/prefabs', {
  PKLayer: { file: 'bingxue_pk_view', name: 'BingXue_PK_LAYER' },
});

/*
 * Builds the centre's window: a titled panel without paper, in the shared centre size, whose close
 * button calls the layer script's onClickClose.
 */
import { Panel } from '@game/assets/theme';
import { ActivityLayerScript } from '@game/client/handle/layerScript/Activity/centre/ActivityLayerScript';
import { call } from '@game/engine';
import { CENTRE_SIZE } from './measures';
import { Centre } from './parts/Centre';

export default (
  <Centre name="activityCentre">
    <Panel title="活动中心" size={CENTRE_SIZE} paper={false} onClose={call(ActivityLayerScript, 'onClickClose')} />
  </Centre>
);

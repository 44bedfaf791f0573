import { Activity453Gift } from '@game/client/handle/layerScript/Activity/453/Activity453Gift';
import { call } from '@game/engine';
import { ComingSoon } from '../parts/ComingSoon';

export default (
  <node name="act453Gift">
    <Activity453Gift />
    <ComingSoon title="龙宫礼包" onClose={call(Activity453Gift, 'onClose')} />
  </node>
);

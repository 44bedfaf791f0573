import { Activity453Challenge } from '@game/client/handle/layerScript/Activity/453/Activity453Challenge';
import { call } from '@game/engine';
import { ComingSoon } from '../parts/ComingSoon';

export default (
  <node name="act453Challenge">
    <Activity453Challenge />
    <ComingSoon title="龙宫挑战" onClose={call(Activity453Challenge, 'clickCloseCb')} />
  </node>
);

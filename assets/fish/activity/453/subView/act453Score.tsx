import { Activity453Score } from '@game/client/handle/layerScript/Activity/453/Activity453Score';
import { call } from '@game/engine';
import { ComingSoon } from '../parts/ComingSoon';

export default (
  <node name="act453Score">
    <Activity453Score />
    <ComingSoon title="龙宫积分" onClose={call(Activity453Score, 'clickCloseCb')} />
  </node>
);

/*
 * Shows the pool's rules in the shared explanation panel; its script's close handler is named
 * `onClose`.
 */
import { Activity453Gift } from '@game/client/handle/layerScript/Activity/453/Activity453Gift';
import { call } from '@game/engine';
import { Explanation } from '../parts/Explanation';

export default (
  <node name="act453Gift">
    <Activity453Gift />
    <Explanation title="奖池规则" onClose={call(Activity453Gift, 'onClose')} />
  </node>
);

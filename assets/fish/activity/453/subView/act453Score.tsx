/*
 * Shows what becomes of leftover pearls in the shared explanation panel, closed through its own
 * script.
 */
import { Activity453Score } from '@game/client/handle/layerScript/Activity/453/Activity453Score';
import { call } from '@game/engine';
import { Explanation } from '../parts/Explanation';

export default (
  <node name="act453Score">
    <Activity453Score />
    <Explanation title="剩余龙珠" onClose={call(Activity453Score, 'clickCloseCb')} />
  </node>
);

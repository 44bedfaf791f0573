/*
 * Shows the text on gaining pearls in the shared explanation panel, with closing handled by this
 * view's script.
 */
import { Activity453Challenge } from '@game/client/handle/layerScript/Activity/453/Activity453Challenge';
import { call } from '@game/engine';
import { Explanation } from '../parts/Explanation';

export default (
  <node name="act453Challenge">
    <Activity453Challenge />
    <Explanation title="获取龙珠" onClose={call(Activity453Challenge, 'clickCloseCb')} />
  </node>
);

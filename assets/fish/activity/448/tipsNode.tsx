/*
 * Builds the tips node by handing the shared message node names to its script and this activity's
 * look to the panel.
 */
import { Activity448Tips } from '@game/client/handle/layerScript/Activity/448/Activity448Tips';
import { MESSAGE_NODES, MessagePanel } from '../kit/parts/message';
import { look } from './parts/look';

export default (
  <node name="tipsNode">
    <Activity448Tips {...MESSAGE_NODES} />
    <MessagePanel look={look} />
  </node>
);

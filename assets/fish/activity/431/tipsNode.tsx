/*
 * Binds Activity431Tips to the kit's message panel through their shared set of node names.
 */
import { Activity431Tips } from '@game/client/handle/layerScript/Activity/431/Activity431Tips';
import { MESSAGE_NODES, MessagePanel } from '../kit/parts/message';
import { look } from './parts/look';

export default (
  <node name="tipsNode">
    <Activity431Tips {...MESSAGE_NODES} />
    <MessagePanel look={look} />
  </node>
);

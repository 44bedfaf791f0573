/*
 * Joins the shared message panel to Activity442Tips, which gets its node names from MESSAGE_NODES.
 */
import { Activity442Tips } from '@game/client/handle/layerScript/Activity/442/Activity442Tips';
import { MESSAGE_NODES, MessagePanel } from '../kit/parts/message';
import { look } from './parts/look';

export default (
  <node name="tipsNode">
    <Activity442Tips {...MESSAGE_NODES} />
    <MessagePanel look={look} />
  </node>
);

/*
 * Dresses the kit's message panel in this event's look and gives Activity447Tips its node names.
 */
import { Activity447Tips } from '@game/client/handle/layerScript/Activity/447/Activity447Tips';
import { MESSAGE_NODES, MessagePanel } from '../kit/parts/message';
import { look } from './parts/look';

export default (
  <node name="447Tips">
    <Activity447Tips {...MESSAGE_NODES} />
    <MessagePanel look={look} />
  </node>
);

/*
 * Shows the gift packs in a closable panel, reusing the Packs content of the gift page under its
 * own Activity418Gift script.
 */
import { Activity418Gift } from '@game/client/handle/layerScript/Activity/418/Activity418Gift';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { Packs } from './parts/GiftPage';
import { look } from './parts/look';

export default (
  <node name="RichGift">
    <Activity418Gift />
    <EventPanel look={look} title="寻宝礼包" onClose={call(Activity418Gift, 'clickClose')}>
      <Packs />
    </EventPanel>
  </node>
);

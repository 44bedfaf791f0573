/*
 * Joins the event's gift script to the shared party pack panel, with the script's node names taken
 * from the same module as the panel.
 */
import { Activity422LongZhouShengHuiGift } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouShengHuiGift';
import { PARTY_PACK_NODES, PartyPackPanel } from '../dragonBoats/parts/party';
import { look } from './parts/look';

export default (
  <node name="popBuyGift">
    <Activity422LongZhouShengHuiGift {...PARTY_PACK_NODES} />
    <PartyPackPanel look={look} />
  </node>
);

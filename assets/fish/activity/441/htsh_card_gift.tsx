/*
 * Joins the gift script to the shared party pack panel, whose module supplies both the node names
 * and the nodes.
 */
import { Activity441HtshCardGift } from '@game/client/handle/layerScript/Activity/441/Activity441HtshCardGift';
import { PARTY_PACK_NODES, PartyPackPanel } from '../dragonBoats/parts/party';
import { look } from './parts/look';

export default (
  <node name="htsh_card_gift">
    <Activity441HtshCardGift {...PARTY_PACK_NODES} />
    <PartyPackPanel look={look} />
  </node>
);

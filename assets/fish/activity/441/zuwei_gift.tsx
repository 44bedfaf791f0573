/*
 * Joins the cheer gift script to the shared pack panel and adds a caption for the extra reward.
 */
import { Activity441ZwGift } from '@game/client/handle/layerScript/Activity/441/Activity441ZwGift';
import { CHEER_PACK_NODES, CheerPackPanel } from '../dragonBoats/parts/match';
import { look } from './parts/look';

export default (
  <node name="zuwei_gift">
    <Activity441ZwGift {...CHEER_PACK_NODES} />
    <CheerPackPanel look={look} extraCaption="额外获得：" />
  </node>
);

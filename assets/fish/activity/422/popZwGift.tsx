/*
 * Joins the cheer pack script to the shared pack panel and adds this event's caption about the
 * extra drumsticks.
 */
import { Activity422LongZhouChaoJiGift } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouChaoJiGift';
import { CHEER_PACK_NODES, CheerPackPanel } from '../dragonBoats/parts/match';
import { look } from './parts/look';

export default (
  <node name="popZwGift">
    <Activity422LongZhouChaoJiGift {...CHEER_PACK_NODES} />
    <CheerPackPanel look={look} extraCaption="再送助威鼓槌" />
  </node>
);

/*
 * Joins the cheering script to the shared count panel, passing the panel's own node names and this
 * event's pictures.
 */
import { Activity422LongZhouChaoJiSelect } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouChaoJiSelect';
import { COUNT_NODES, CountPanel } from '../dragonBoats/parts/match';
import { look } from './parts/look';

export default (
  <node name="popZw">
    <Activity422LongZhouChaoJiSelect {...COUNT_NODES} />
    <CountPanel look={look} />
  </node>
);

/*
 * Joins the cheering script to the shared count panel, with node names from the panel's own
 * module.
 */
import { Activity441ZwSelect } from '@game/client/handle/layerScript/Activity/441/Activity441ZwSelect';
import { COUNT_NODES, CountPanel } from '../dragonBoats/parts/match';
import { look } from './parts/look';

export default (
  <node name="popZw">
    <Activity441ZwSelect {...COUNT_NODES} />
    <CountPanel look={look} />
  </node>
);

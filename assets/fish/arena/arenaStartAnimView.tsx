/*
 * Pairs the shared Show scene, set to its start picture, with ArenaStartAnimView.
 */
import { ArenaStartAnimView } from '@game/client/handle/layerScript/arena/ArenaStartAnimView';
import { Show } from './parts/pieces';

export default (
  <node name="arenaStartAnimView">
    <Show words="start" />
    <ArenaStartAnimView />
  </node>
);

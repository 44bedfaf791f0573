/*
 * Joins the arena's `end` show with the script that accompanies it.
 */
import { ArenaEndAnimView } from '@game/client/handle/layerScript/arena/ArenaEndAnimView';
import { Show } from './parts/pieces';

export default (
  <node name="arenaEndAnimView">
    <Show words="end" />
    <ArenaEndAnimView />
  </node>
);

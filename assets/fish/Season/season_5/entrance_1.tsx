/*
 * Places the straw boat event's entrance in the room. Season5EntranceRoom works on the nodes that
 * SeasonPanel supplies, and a click on the panel comes back to it. Props written after the spread
 * win over shared ones of the same name.
 */
import { Season5EntranceRoom } from '@game/client/handle/Season/season_5/Season5EntranceRoom';
import { call } from '@game/engine';
import { SEASON_PANEL_NODES, SeasonPanel } from '../public/parts/SeasonPanel';
import { look } from './boats/parts/look';

export default (
  <node name="strawBoatEntrance">
    <Season5EntranceRoom {...SEASON_PANEL_NODES} p_scoreLb="value" p_redPoint="redPoint" />
    <SeasonPanel
      title="草船借箭"
      picture={`${look}/look/token`}
      tone="blue"
      onOpen={call(Season5EntranceRoom, 'clickMainLayer')}
    />
  </node>
);

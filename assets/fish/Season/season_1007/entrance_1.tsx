/*
 * Builds the season's entrance from the shared SeasonPanel, whose SEASON_PANEL_NODES are spread
 * onto the handler; opening it calls clickMainLayer, and the caption is passed in as a child.
 */
import { Outlined } from '@game/assets/theme';
import { Season1007EntranceRoom } from '@game/client/handle/Season/season_1007/Season1007EntranceRoom';
import { call } from '@game/engine';
import { SEASON_PANEL_NODES, SeasonPanel } from '../public/parts/SeasonPanel';
import { res } from './parts/look';

export default (
  <node name="skyClimbEntrance">
    <Season1007EntranceRoom {...SEASON_PANEL_NODES} />
    <SeasonPanel
      title="九重天"
      picture={`${res}/entrance`}
      tone="blue"
      onOpen={call(Season1007EntranceRoom, 'clickMainLayer')}
    >
      <Outlined text="登天闯关" fontSize={22} color="#ffe680" at={[34, -16]} />
    </SeasonPanel>
  </node>
);

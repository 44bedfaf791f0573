/*
 * Shows the entrance to the king road as a season panel with the token's picture and the chapter
 * badge on it. Entrance takes its node names from SEASON_PANEL_NODES, kept beside the panel
 * itself, and opens the main layer on a press.
 */
import { SEASON_PANEL_NODES, SeasonPanel } from '@game/assets/fish/Season/public/parts/SeasonPanel';
import { Season4WzzlEntrance as Entrance } from '@game/client/handle/Season/season_4/Season4WzzlEntrance';
import { call } from '@game/engine';
import { ChapterBadge } from '../parts/ChapterBadge';
import { look } from '../parts/look';

export default (
  <node name="roadEntrance">
    <Entrance {...SEASON_PANEL_NODES} />
    <SeasonPanel
      title="王者之路"
      picture={`${look}/look/token`}
      tone="purple"
      onOpen={call(Entrance, 'clickMainLayer')}
    >
      <ChapterBadge at={[32, -18]} scale={0.88} />
    </SeasonPanel>
  </node>
);

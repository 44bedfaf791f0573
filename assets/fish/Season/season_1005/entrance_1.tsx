/*
 * Fills the shared season panel with this event's title, picture and red tone, and sends its open
 * press to Season5JzfyEntrance, which gets the panel's node names.
 */
import { Season5JzfyEntrance } from '@game/client/handle/Season/season_5_pre/Season5JzfyEntrance';
import { call } from '@game/engine';
import { SEASON_PANEL_NODES, SeasonPanel } from '../public/parts/SeasonPanel';
import { look } from './parts/look';

export default (
  <node name="provinceWarEntrance">
    <Season5JzfyEntrance {...SEASON_PANEL_NODES} p_scoreLb="value" />
    <SeasonPanel
      title="九州风云"
      picture={`${look}/wei`}
      tone="red"
      onOpen={call(Season5JzfyEntrance, 'clickMainLayer')}
    />
  </node>
);

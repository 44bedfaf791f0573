/*
 * Builds the season panel that leads to the temple, with a score and a red dot for its script to
 * control. A press on the panel goes to the script's `clickMainLayer`.
 */
import { SEASON_PANEL_NODES, SeasonPanel } from '@game/assets/fish/Season/public/parts/SeasonPanel';
import { praysGiftEntrance as Entrance } from '@game/client/handle/Season/praysGift/praysGiftEntrance';
import { call } from '@game/engine';
import { look } from '../parts/look';

/**
 * The shared node names are spread first, so the two fields after them would win if a name
 * occurred in both.
 */
export default (
  <node name="templeEntrance">
    <Entrance {...SEASON_PANEL_NODES} p_scoreLb="value" p_redPoint="redPoint" />
    <SeasonPanel title="岳庙祈福" picture={`${look}/look/token`} tone="red" onOpen={call(Entrance, 'clickMainLayer')} />
  </node>
);

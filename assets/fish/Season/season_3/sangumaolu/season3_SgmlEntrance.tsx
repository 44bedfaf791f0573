/*
 * Joins the shared season panel to the visits event's entrance component, which gets the panel's
 * node names by the spread and is called through clickMainLayer on opening.
 */
import { SEASON_PANEL_NODES, SeasonPanel } from '@game/assets/fish/Season/public/parts/SeasonPanel';
import { season3SgmlEntrance as Entrance } from '@game/client/handle/Season/season_3/season3SgmlEntrance';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="visitsEntrance">
    <Entrance {...SEASON_PANEL_NODES} p_scoreLb="value" p_redPoint="redPoint" />
    <SeasonPanel
      title="三顾茅庐"
      picture={`${look}/look/token`}
      tone="blue"
      onOpen={call(Entrance, 'clickMainLayer')}
    />
  </node>
);

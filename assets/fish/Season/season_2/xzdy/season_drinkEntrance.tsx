/*
 * Joins the shared season panel to the drinking event's entrance component, which gets the panel's
 * node names by the spread and is called through clickMainLayer on opening.
 */
import { SEASON_PANEL_NODES, SeasonPanel } from '@game/assets/fish/Season/public/parts/SeasonPanel';
import { season2DrinkEntrance as Entrance } from '@game/client/handle/Season/season_2/season2DrinkEntrance';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="drinkEntrance">
    <Entrance {...SEASON_PANEL_NODES} p_scoreLb="value" p_redPoint="redPoint" />
    <SeasonPanel
      title="行者对饮"
      picture={`${look}/look/token`}
      tone="orange"
      onOpen={call(Entrance, 'clickMainLayer')}
    />
  </node>
);

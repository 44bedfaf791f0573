/*
 * Lays out the settlement panel with one list for players and one for clubs. The view gets both
 * lists, the own lines and a row template by node path, and hears of a tab change through
 * `onCheckBoxClick`.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import {
  WorldBossEndAwardItemScript,
  WorldBossEndAwardView as View,
} from '@game/client/handle/Game/worldboss/WorldBossEndAwardView';
import { call } from '@game/engine';
import { END_PANEL, EndHeadings, EndLine, EndList, endRowNodes } from '../boss/parts/views';
import { look } from './parts/places';
import { RankToggles } from './parts/RankToggles';

/**
 * Handed over as `p_item`, a template that has no place in the panel itself.
 */
const row = (
  <EndLine look={look}>
    <WorldBossEndAwardItemScript {...endRowNodes(look)} lb_none="none" />
  </EndLine>
);

/**
 * Both lists start at top 150 and so share one place.
 */
export default (
  <node name="worldBossSendAward">
    <View
      p_scrollviewPerson="players"
      p_scrollLayout="players/view/content"
      p_myNode="mine"
      p_scrollviewClub="clubs"
      p_scrollClubLayout="clubs/view/content"
      p_myClubNode="myClub"
      p_item={row}
      p_togglePerson="person"
      p_toggleClub="club"
    />
    <EventPanel look={look} title="战斗结算" size={END_PANEL} onClose={call(View, 'closeClick')}>
      <RankToggles tab={[170, 46]} at={[0, 208]} onToggle={call(View, 'onCheckBoxClick')} />
      <EndHeadings y={166} />
      <EndList name="players" own="mine" top={150} />
      <EndList name="clubs" own="myClub" top={150} />
    </EventPanel>
  </node>
);

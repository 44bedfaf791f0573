/*
 * Lists a match's awards in a scrolling panel. The content column starts empty, and MatchAwardView
 * is given it by name as the place for the rows.
 */
import { Snug } from '@game/assets/theme';
import { MatchAwardView } from '@game/client/handle/layerScript/match/MatchAwardView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

export default (
  <node name="matchInfoAwardView">
    <MatchAwardView p_awardLayout="content" />
    <MatchPanel title="比赛奖励" size={[700, 420]} onClose={call(MatchAwardView, 'closeClick')}>
      <scrollView size={[630, 304]}>
        <Snug pages={['.']} />
        <layout name="content" type="column" gap={8} />
      </scrollView>
    </MatchPanel>
  </node>
);

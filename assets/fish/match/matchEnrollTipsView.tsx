/*
 * Asks the player to confirm signing up, showing the match name and the fee. Both terms hold a
 * node called "value", so MatchEnrollTipsView is given paths to tell them apart. Confirming and
 * closing go to separate methods.
 */
import { TextButton } from '@game/assets/theme';
import { MatchEnrollTipsView } from '@game/client/handle/layerScript/match/MatchEnrollTipsView';
import { call } from '@game/engine';
import { MatchPanel, Term } from './parts/pieces';

export default (
  <node name="matchEnrollTipsView">
    <MatchEnrollTipsView p_name="match/value" p_need="fee/value" />
    <MatchPanel title="报名确认" onClose={call(MatchEnrollTipsView, 'closeClick')}>
      <Term name="match" text="比赛名称：" at={[0, 96]} />
      <Term name="fee" text="报名费用：" at={[0, 24]} />
      <TextButton
        name="confirm"
        text="确认报名"
        size={[220, 68]}
        at={[0, -92]}
        onClick={call(MatchEnrollTipsView, 'enrollClick')}
      />
    </MatchPanel>
  </node>
);

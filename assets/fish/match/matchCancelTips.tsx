/*
 * Asks the player to confirm leaving a match they signed up for, showing the match and the refund
 * terms. MatchCanelTipsView fills in the labels.
 */
import { colors, Outlined, TextButton } from '@game/assets/theme';
import { MatchCanelTipsView } from '@game/client/handle/layerScript/match/MatchCanelTipsView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

/**
 * The confirm button calls cancelClick, which here means withdrawing from the match; dismissing
 * the panel is closeClick.
 */
export default (
  <node name="matchCancelTips">
    <MatchCanelTipsView p_content="match" p_time="note" />
    <MatchPanel title="退赛确认" onClose={call(MatchCanelTipsView, 'closeClick')}>
      <Outlined name="match" color={colors.gold} fontSize={40} at={[0, 90]} />
      <Outlined name="note" text="开赛前退赛，全额退还报名费；开赛后不再退还" fontSize={26} at={[0, 20]} />
      <TextButton
        name="confirm"
        tone="red"
        text="确认退赛"
        size={[220, 68]}
        at={[0, -92]}
        onClick={call(MatchCanelTipsView, 'cancelClick')}
      />
    </MatchPanel>
  </node>
);

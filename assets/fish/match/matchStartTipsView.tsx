/*
 * Lays out the reminder that a match the player has signed up for is starting. Its ways out are
 * closing the panel, giving up the match and entering it, and all three call methods of
 * MatchStartTipsView by name.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Outlined, TextButton } from '@game/assets/theme';
import { MatchStartTipsView } from '@game/client/handle/layerScript/match/MatchStartTipsView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

/**
 * The match and time labels carry no words here, as they are bound to the view. The join button is
 * bound as well as clickable, so renaming it means changing joinGameBtn too.
 */
export default (
  <node name="matchStartTipsView">
    <MatchStartTipsView p_content="match" p_time="time" joinGameBtn="join" />
    <MatchPanel title="开赛提醒" size={[740, 410]} onClose={call(MatchStartTipsView, 'closeClick')}>
      <Figure look="fish/match" at={[-236, 0]} scale={0.76} />
      <Outlined name="match" color={colors.gold} fontSize={48} at={[110, 104]} />
      <Outlined text="您报名的比赛开始啦！" fontSize={28} at={[110, 40]} />
      <Outlined name="time" color={colors.foam} at={[110, -12]} />
      <TextButton
        name="giveUp"
        tone="red"
        text="放弃比赛"
        size={[190, 66]}
        at={[2, -100]}
        onClick={call(MatchStartTipsView, 'enrollCancelClick')}
      />
      <TextButton
        name="join"
        text="进入比赛"
        size={[190, 66]}
        at={[218, -100]}
        onClick={call(MatchStartTipsView, 'startClick')}
      />
    </MatchPanel>
  </node>
);

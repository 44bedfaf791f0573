/*
 * The details of one match: prize, start condition, fee and number of entrants, with a button for
 * the next step. Two toggles on the left ask MatchInfoView for the awards or the rules, and the
 * help sign beside the fee calls its tipsClick. The script gets the value labels by path, since
 * several terms have one called "value".
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, Outlined, SignButton, TextButton } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { MatchInfoView } from '@game/client/handle/layerScript/match/MatchInfoView';
import { call, type HandlerCall, type NodeProps } from '@game/engine';
import { MatchPanel, Term } from './parts/pieces';

/**
 * Sign up, withdraw and enter all use this spot, so just one of them should be active at a time.
 * The script also receives the three as a list.
 */
const ACTION = { size: [240, 72], at: [114, -160] } as const;

/**
 * The orange sprite lies over the blue one and starts hidden, so showing it is enough to mark the
 * toggle as selected. Both sprites reach 2 beyond the button on each side.
 */
const PageToggle = ({ text, ...props }: NodeProps & { text: string; onClick: HandlerCall }) => (
  <button size={[160, 56]} {...props}>
    <sprite name="normal" spriteFrame="theme/button-blue" size={[164, 60]} />
    <sprite name="select" spriteFrame="theme/button-orange" size={[164, 60]} active={false} />
    <Outlined text={text} fontSize={24} at={[0, 3]} />
  </button>
);

/**
 * The root is named competition_field, unlike the file. The fee term is read through need1 and
 * need2 instead of a single value, so a fee can have two parts side by side.
 */
export default (
  <node name="competition_field">
    <MatchInfoView
      p_title="title"
      p_people="start/value"
      p_award="award/value"
      p_need1="need1"
      p_need2="need2"
      p_enrollPeople="count/value"
      p_enroll="enroll"
      p_cancel="cancel"
      p_start="enter"
      p_startBtn={['enroll', 'cancel', 'enter']}
      p_toggleAward="awards"
      p_toggleRule="rules"
    />
    <MatchPanel title="" size={[840, 510]} onClose={call(MatchInfoView, 'closeClick')}>
      <Figure look="fish/match" at={[-272, 64]} scale={0.72} />
      <PageToggle name="awards" text="比赛奖励" at={[-276, -106]} onClick={call(MatchInfoView, 'awardClick')} />
      <PageToggle name="rules" text="比赛规则" at={[-276, -172]} onClick={call(MatchInfoView, 'ruleClick')} />
      <Term name="award" text="冠军奖励：" at={[114, 162]}>
        <WordedAwardRow words="value" side={52} anchor={LEFT} at={[-124, 0]} />
      </Term>
      <Term name="start" text="开赛条件：" at={[114, 92]} />
      <Term name="fee" text="报名费用：" at={[114, 22]}>
        <layout type="row" gap={14} anchor={LEFT} at={[-124, 0]}>
          <Outlined name="need1" color={colors.gold} />
          <Outlined name="need2" color={colors.gold} />
        </layout>
        <SignButton sign="help" side={44} at={[234, 0]} onClick={call(MatchInfoView, 'tipsClick')} />
      </Term>
      <Term name="count" text="已报名：" at={[114, -48]} />
      <TextButton name="enroll" text="报名" {...ACTION} onClick={call(MatchInfoView, 'enrollClick')} />
      <TextButton name="cancel" tone="red" text="退赛" {...ACTION} onClick={call(MatchInfoView, 'cancelClick')} />
      <TextButton name="enter" tone="gold" text="开始比赛" {...ACTION} onClick={call(MatchInfoView, 'startClick')} />
    </MatchPanel>
  </node>
);

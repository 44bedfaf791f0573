/*
 * Lays out the riddle window: a question, four answer buttons, two groups of rewards and a retry
 * box. The props of Yxxlh_answer are names of nodes further down the tree, so renaming a node
 * means changing the prop that names it. The question, the answer texts and both reward rows are
 * empty here and get their content at run time.
 */
import { ButtonFace, Icon, LEFT, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Yxxlh_answer } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_answer';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const ANSWER: Pair = [330, 66];
const RETRY: Pair = [170, 60];

/**
 * Index 0 to 3 fills two columns and two rows: odd goes right, and below 2 goes on top, so index 2
 * stands at [-175, -10]. Both marks share one spot and start inactive, so no answer is marked at
 * first.
 */
const answer = (index: number) => (
  <button
    name={`answer${index}`}
    spriteFrame="theme/row"
    size={ANSWER}
    at={[index % 2 ? 175 : -175, index < 2 ? 70 : -10]}
  >
    <Text name="name" fontSize={28} />
    <Icon name="error" picture={`${look}/wrong`} side={44} at={[132, 0]} active={false} />
    <Icon name="right" picture="theme/tick" side={50} at={[132, 0]} active={false} />
  </button>
);

export default (
  <node name="guessReddle_view">
    <Yxxlh_answer
      questionContent="question"
      awardItem={<AwardCell side={76} />}
      result="answers"
      resetAward="price"
      resetAnswerStateNode="retry"
    />
    <EventPanel look={look} title="猜灯谜" onClose={call(Yxxlh_answer, 'clickCloseCb')}>
      <Text name="question" fontSize={32} size={[700, 80]} wrap at={[0, 160]} />
      <node name="answers">{[0, 1, 2, 3].map(answer)}</node>
      <Text text="答对奖励" fontSize={20} anchor={LEFT} at={[-338, -86]} />
      <layout name="rightAward" gap={8} anchor={LEFT} at={[-340, -142]} />
      <Text text="并随机获得其一" fontSize={20} anchor={LEFT} at={[-120, -86]} />
      <layout name="randomAward" gap={8} anchor={LEFT} at={[-122, -142]} />
      <Row size={[186, 146]} at={[248, -142]}>
        <AwardCell name="price" side={64} at={[0, 32]} />
        <button name="retry" size={RETRY} at={[0, -38]} onClick={call(Yxxlh_answer, 'clickResetAnserCb')}>
          <ButtonFace name="answer" tone="gold" text="再答一次" size={RETRY} />
          <ButtonFace name="un_answer" tone="grey" text="再答一次" size={RETRY} />
        </button>
      </Row>
    </EventPanel>
  </node>
);

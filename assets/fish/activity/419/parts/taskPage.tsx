/*
 * Lays out the event's task page: a button to the pass with the level on it, a button to claim
 * everything, a bar with award boxes for the stages, and the list of tasks. The script gets its
 * nodes by name and answers the clicks of both buttons. Lights, boxes and the red dot start
 * hidden.
 */
import { Bar, grown, Outlined, RedDot, Text, TextButton } from '@game/assets/theme';
import { AwardPopOver, StageBox } from '@game/assets/widgets/parts/awards';
import { Activity419Task } from '@game/client/handle/layerScript/Activity/419/Activity419Task';
import { ButtonContinueClickC } from '@game/client/util/Components/buttons/ButtonContinueClickC';
import { range } from '@game/common/range';
import { call, type Pair } from '@game/engine';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

/**
 * The script and the drawn boxes share these names, so their number and order cannot drift apart.
 */
const BOXES = range(0, 4).map(index => `box${index}`);
/**
 * Both buttons have this size, and `Light` grows from it by 16, so the shine keeps fitting when it
 * changes.
 */
const BUTTON: Pair = [166, 48];
const LEFT_X = -286;

/** Shines around a button while there is something to claim. */
const Light = () => <sprite name="mask" spriteFrame="widgets/highlight" size={grown(BUTTON, 16)} active={false} />;

/**
 * The boxes start on one and the same spot, so they have to be spread along the bar before they
 * are shown. Both lights are called `mask` and are told apart by the button they stand in.
 */
export const taskPage = (
  <node name="taskPage">
    <Activity419Task
      p_list="list"
      p_level="level"
      p_progress="stageBar"
      progressLb="stageText"
      p_boxAry={BOXES}
      p_awardTipsNode="awardPanel"
      p_creditReawrdRp="passDot"
    />
    <TextButton
      name="scoreBtn"
      tone="gold"
      size={BUTTON}
      at={[LEFT_X, 206]}
      onClick={call(Activity419Task, 'onClickCreditReward')}
    >
      <ButtonContinueClickC />
      <Light />
      <Text text="通行证" fontSize={24} at={[-28, 3]} />
      <Text name="level" text="0级" fontSize={24} color="#c8341c" at={[46, 3]} />
      <RedDot name="passDot" at={[78, 20]} active={false} />
    </TextButton>
    <TextButton
      name="yjBtn"
      text="一键领取"
      size={BUTTON}
      at={[LEFT_X, 150]}
      onClick={call(Activity419Task, 'onClickGetAll')}
    >
      <Light />
    </TextButton>
    <Bar name="stageBar" tone="gold" size={[436, 22]} at={[42, 186]} />
    <Outlined name="stageText" fontSize={20} at={[-132, 186]} />
    {BOXES.map(name => (
      <StageBox name={name} size={[64, 64]} at={[0, 194]} active={false} />
    ))}
    <TaskList classic exp={`${look}/iconjifen`} size={[744, 348]} at={[0, -62]} />
    <AwardPopOver at={[0, 84]} />
  </node>
);

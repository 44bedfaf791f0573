/*
 * Builds the task window, with daily tasks on one tab and the weekly page on the other. The daily
 * page combines a list of tasks with a ladder of reward chests along a points bar. The main script
 * receives the chest and task templates or their callbacks and finds the remaining nodes by name,
 * while each chest and task row carries a script for its own clicks. The weekly page and gift
 * panel come ready made and are placed as siblings of the tabs, which their relative paths
 * require.
 */
import {
  Bar,
  colors,
  firstTabOf,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Panel,
  panelSizes,
  Paragraph,
  Rays,
  RedDot,
  Row,
  Shine,
  Text,
} from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Host } from '@game/assets/widgets/parts/host';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { TaskBoxScript } from '@game/client/handle/layerScript/task/TaskBoxScript';
import { TaskItemScript } from '@game/client/handle/layerScript/task/TaskItemScript';
import { TaskLayerScript } from '@game/client/handle/layerScript/task/TaskLayerScript';
import { Animation, call, type Clip } from '@game/engine';
import { giftPanel, weekPage } from './parts/weekPage';

/**
 * The same icon stands for activity points in the task rows, the light effect and the weekly
 * milestones.
 */
const POINTS = 'fish/bag/icon/-4';
/**
 * Ends at scale 1, so the badge can be bumped again without growing; the dot targets the badge
 * that holds the animation.
 */
const BUMP: Clip = { name: 'bump', seconds: 0.4, nodes: { '.': { scale: [1, 1.25, 0.95, 1] } } };
/**
 * Lists the five chest pictures in index order, such as fish/task/res/box0 to box4. Full and empty
 * lists must keep the same order, so that one index gives the same chest in both states.
 */
const pictures = (name: string) => [0, 1, 2, 3, 4].map(size => `fish/task/res/${name}${size}`);

/**
 * Template for one chest on the ladder. The glow comes before the picture so that it shines from
 * behind, and the tick comes after so that it lies on top. The contents bubble starts hidden and
 * hangs below the chest.
 */
const box = (
  <button name="box" size={[84, 84]} onClick={call(TaskBoxScript, 'boxClick')}>
    <TaskBoxScript
      p_boxSprite="picture"
      p_progressLb="threshold"
      p_ylqSp="claimed"
      p_getAwardAnimNode="glow"
      p_awardTipsNode="contents"
      p_awardTipsLayout="awards"
    />
    <node name="glow" at={[0, 10]}>
      <Glow color="#ffb400" size={[130, 130]} />
      <Rays size={[130, 130]} />
    </node>
    <sprite name="picture" at={[0, 10]} />
    <Shine size={[60, 44]} at={[0, 8]} />
    <Icon name="claimed" picture="theme/tick" side={44} at={[0, 4]} />
    <Text name="threshold" at={[0, -42]} />
    <Row name="contents" look="dark" size={[170, 88]} at={[-20, -102]} active={false}>
      <AwardRow count={2} side={68} />
    </Row>
  </button>
);

/**
 * Template for one daily task. The list's render callback is on the window's script, but the
 * button calls the script in the row itself, so a click is handled by the task it belongs to.
 */
const task = (
  <Row name="taskRow" size={[690, 84]}>
    <TaskItemScript
      titleLab="title"
      descLab1="about"
      progressLab="progressBar/label"
      awardLab="points"
      p_progress="progressBar"
      p_btnAray="taskBtn"
    />
    <Text name="title" fontSize={26} anchor={LEFT} at={[-324, 17]} />
    <Paragraph name="about" fontSize={20} color={colors.faded} anchor={LEFT} at={[-324, -17]} />
    <Bar text="" size={[170, 24]} at={[-10, 0]} />
    <Icon picture={POINTS} side={46} at={[120, 2]} />
    <Text name="points" fontSize={26} anchor={LEFT} at={[146, 2]} />
    <TaskButton at={[266, 0]} onClick={call(TaskItemScript, 'getClick')} />
  </Row>
);

/**
 * Tab order ties several lists together: the texts, the page nodes day and week, and the dots dot0
 * and dot1 must stay in step. The points bar is 582 wide and centred at 291, so its left end is at
 * the ladder's x 0, the same origin as the empty boxes node; a chest at x 291 stands halfway along
 * it. The gift panel follows the weekly page so that it covers it, and touchCatcher comes last,
 * above everything, but inactive.
 */
export default (
  <node name="task">
    <TaskLayerScript
      p_tagList="tagList"
      p_viewNode={['day', 'week']}
      p_redPointAry={['dot0', 'dot1']}
      p_scrollView="tasks"
      p_awardBoxParentNode="boxes"
      p_awardBoxPre={box}
      p_awardBoxSpriteFrameAry={pictures('box')}
      p_awardBoxGraySpriteFrameAry={pictures('emptyBox')}
      p_awardBoxProgress="pointsBar"
      p_currentScore="total"
      p_activeAryNode={['ladder']}
      p_awardLightPre={
        <Glow name="light" color="#ffd23c" size={[130, 130]}>
          <Icon picture={POINTS} side={56} />
        </Glow>
      }
      p_activityArrowAnim="badge"
    />
    <Panel title="任务" tabs onClose={call(TaskLayerScript, 'closeClick')} />
    <Host layers="fish/host/beaver" at={[-376, -150]} scale={0.74} />
    <TabList
      texts={['每日任务', '每周奖励']}
      at={firstTabOf(panelSizes.large)}
      extra={tab => <RedDot name={`dot${tab}`} at={[-64, 22]} active={false} />}
    />
    <node name="day" at={[82, -18]}>
      <list
        name="tasks"
        size={[696, 346]}
        at={[0, -60]}
        gap={4}
        row={task}
        render={call(TaskLayerScript, 'renderEvent')}
      />
      <node name="ladder" at={[-262, 178]} active={false}>
        <Bar name="pointsBar" tone="gold" size={[582, 24]} at={[291, -4]} />
        <sprite name="badge" spriteFrame="theme/disc-gold" size={[96, 96]} at={[-36, 0]}>
          <Animation clips={[BUMP]} />
          <Outlined name="total" fontSize={32} at={[0, 14]} />
          <Text text="活跃度" fontSize={20} at={[0, -15]} />
        </sprite>
        <node name="boxes" />
      </node>
    </node>
    {weekPage}
    {giftPanel}
    <node name="touchCatcher" size={[2000, 2000]} active={false} />
  </node>
);

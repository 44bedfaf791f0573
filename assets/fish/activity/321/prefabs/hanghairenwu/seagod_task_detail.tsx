/*
 * Lays out the dialog for a single voyage task: its description, stars, progress and time limit, a
 * row of free and a row of premium rewards, and the action button. SeaGodTaskDetailView receives
 * the node names and a VoyageAward as the template for the rewards. Both reward rows start empty,
 * so the number of rewards is not fixed here.
 */
import { Bar, colors, Digits, Icon, LEFT, Row, Text, typeSizes } from '@game/assets/theme';
import { SeaGodTaskDetailView } from '@game/client/handle/layerScript/seaGodRoad/voyage/SeaGodTaskDetailView';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call } from '@game/engine';
import { EventPanel } from '../../../kit/parts/frames';
import { look, res } from '../../parts/look';
import { VoyageAward } from '../../parts/VoyageAward';

/**
 * Names the star nodes and lists them for the script in the same order, so five is the most the
 * dialog can show.
 */
const STARS = [0, 1, 2, 3, 4];
/**
 * The pictures action0 to action4, handed to TaskStateButton as a list. Its order is part of the
 * meaning, so a new picture must not be slipped in between.
 */
const FRAMES = [0, 1, 2, 3, 4].map(frame => res(`action${frame}`));

/**
 * The two reward layouts are anchored at their left end, so they grow to the right from the row's
 * title; in the premium row they grow towards the lock notice at x 204. The stars are anchored at
 * the right and grow inwards. "timeLeft" names the clock and text together, so hiding that node
 * hides both, while "timeLeft/time" reaches the text alone.
 */
export default (
  <node name="taskDetail">
    <SeaGodTaskDetailView
      lb_desc="desc"
      progress_jindu="progressBar"
      lb_jindu="done"
      spr_xing_list={STARS.map(index => `star${index}`)}
      lb_time="limit"
      lay_mianfei="free"
      lay_gaoji="premium"
      spr_menpiao="locked"
      btn_award="action"
      spr_time_bg="timeLeft"
      lb_left_time="timeLeft/time"
      pre_item={<VoyageAward />}
    />
    <EventPanel look={look} title="航海任务" size={[700, 500]} onClose={call(SeaGodTaskDetailView, 'btnClickClose')}>
      <Text name="desc" fontSize={28} size={[420, 40]} anchor={LEFT} at={[-300, 176]} />
      <layout name="stars" gap={2} anchor={[1, 0.5]} at={[300, 176]}>
        {STARS.map(index => (
          <Icon name={`star${index}`} picture={res('star')} side={32} />
        ))}
      </layout>
      <Bar tone="go" size={[330, 28]} at={[-135, 132]}>
        <Digits name="done" fontSize={20} />
      </Bar>
      <Text text="时限：" color={colors.faded} anchor={LEFT} at={[60, 132]} />
      <Text name="limit" anchor={LEFT} at={[122, 132]} />
      <Row size={[616, 100]} at={[0, 58]}>
        <Text text="免费奖励" fontSize={24} at={[-244, 0]} />
        <layout name="free" gap={10} anchor={LEFT} at={[-176, 0]} />
      </Row>
      <Row look="chosen" size={[616, 100]} at={[0, -50]}>
        <Text text="高级奖励" fontSize={24} at={[-244, 0]} />
        <layout name="premium" gap={10} anchor={LEFT} at={[-176, 0]} />
        <layout name="locked" gap={4} at={[204, 0]}>
          <Icon picture="theme/lock" side={32} />
          <Text text="购买手册解锁" fontSize={typeSizes.small} />
        </layout>
      </Row>
      <layout name="timeLeft" gap={6} anchor={LEFT} at={[-300, -152]}>
        <Icon picture={res('hanghairenwu/naozhong')} side={40} />
        <Text name="time" fontSize={26} color={colors.bad} />
      </layout>
      <button name="action" size={[170, 60]} at={[0, -152]} onClick={call(SeaGodTaskDetailView, 'btnClickAward')}>
        <TaskStateButton stateSpriteFrames={FRAMES} />
        <sprite name="face" />
      </button>
    </EventPanel>
  </node>
);

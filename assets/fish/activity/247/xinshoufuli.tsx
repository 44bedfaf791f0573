/*
 * Lays out a page of daily tasks whose points fill a track with five reward steps. The page script
 * owns the day boxes, the points, the track and the task list, while each step and each task row
 * carries a script of its own. The list builds its rows from the `task` template and calls the
 * page script's `renderEvent` for them. Scripts find nodes by name, so names here and in the
 * script props must change together.
 */
import {
  Bar,
  buttonSizes,
  colors,
  Glow,
  grown,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  Row,
  Text,
  tones,
} from '@game/assets/theme';
import { RewardItem } from '@game/client/handle/layerScript/Activity/247/RewardItem';
import { XinShouFuLiScript } from '@game/client/handle/layerScript/Activity/247/XinShouFuLiScript';
import { XSFLTaskItem } from '@game/client/handle/layerScript/Activity/247/XSFLTaskItem';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call } from '@game/engine';
import { DayBoxes, look } from './parts/DayBoxes';

/**
 * These names serve both the step nodes and the script's `jifen_node_list`, and their number also
 * sets the length of the track.
 */
const STEPS = [0, 1, 2, 3, 4].map(index => `step${index}`);
/**
 * Step n (from 0) stands at -262 + (n + 1) * 114, which gives -148, -34, 80, 194 and 308. The bar
 * is 5 * 114 = 570 long and centred on 23, so it ends exactly under the last step. Steps are
 * evenly spaced whatever points they ask for.
 */
const TRACK = { left: -262, pitch: 114 };

/**
 * Template for one list row. Icon, Bar and RedDot get no name here, so the script paths lean on
 * their default names `icon`, `progressBar` and `redDot`. The title starts at -278 and is 330
 * wide, so it ends at 52, clear of the token, whose left edge is at 67.
 */
const task = (
  <Row size={[736, 76]}>
    <XSFLTaskItem
      spr_icon="icon"
      lb_count="count"
      lb_title="title"
      progress_task="progressBar"
      lb_progress="progressBar/label"
      lb_jifen="points"
    />
    <button
      name="award"
      spriteFrame="theme/cell"
      size={[64, 64]}
      at={[-324, 0]}
      onClick={call(XSFLTaskItem, 'clickEvent')}
    >
      <Icon side={96} at={[0, 3]} />
      <Outlined name="count" fontSize={18} size={[60, 22]} at={[0, -20]} />
    </button>
    <Text name="title" fontSize={24} anchor={LEFT} size={[330, 30]} at={[-278, 15]} />
    <Bar text="" size={[300, 22]} at={[-128, -17]} />
    <Icon name="token" picture={`${look}/look/token`} side={34} at={[84, 0]} />
    <Text name="points" color={colors.bad} fontSize={24} anchor={LEFT} at={[106, 0]} />
    <button name="spr_btn" spriteFrame="theme/button-go" size={grown(buttonSizes.small, 4)} at={[290, 0]}>
      <TaskStateButton
        stateSpriteFrames={['widgets/goto', 'widgets/claim', 'widgets/claimed']}
        stateParentSpriteFrames={['theme/button-gold', 'theme/button-go']}
        p_kljNode="redDot"
      />
      <sprite name="caption" at={[0, 3]} />
      <RedDot at={[57, 21]} />
    </button>
  </Row>
);

/**
 * `spr_frame_list` and `node_diff_list` run in parallel, one entry per state: short, due, gone.
 * The empty `short` node has nothing to draw but holds the first place, so removing it would shift
 * the other two.
 */
const Step = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 0]}>
    <RewardItem
      reward_sprite="cell"
      spr_frame_list={['theme/cell', 'theme/cell', 'theme/cell-dark']}
      node_diff_list={['short', 'due', 'gone']}
      spr_get="glow"
      spr_icon="icon"
      lb_title="title"
      lb_step="step"
    />
    <Glow size={[150, 130]} color="#fff8c0" active={false} />
    <button name="cell" spriteFrame="theme/cell" size={[60, 60]} />
    <Icon side={96} scale={0.5} />
    <node name="short" />
    <RedDot name="due" at={[26, 24]} active={false} />
    <Icon name="gone" picture="theme/tick" side={44} at={[12, -6]} active={false} />
    <Outlined name="step" fontSize={19} color={colors.gold} at={[0, 43]} />
    <Outlined name="title" fontSize={20} size={[110, 24]} at={[0, -43]} />
  </node>
);

/**
 * The track comes before the steps so that they are painted over it, and the gold disc's right
 * edge, -302 + 40 = -262, meets the track's start. A task row takes 76 plus a gap of 2, so the 252
 * high list shows three whole rows and the top of a fourth.
 */
export default (
  <node name="xinshoufuli">
    <XinShouFuLiScript
      lb_left_time="timeLeft"
      tasklist="tasks"
      cboxlist="days"
      jifen_node_list={STEPS}
      lb_cur_jifen="ownPoints"
      progress_jifen="track"
    />
    <sprite spriteFrame={`${look}/look/band`} size={[744, 126]} at={[0, 172]}>
      <Bar
        name="track"
        dark
        tone="gold"
        size={[TRACK.pitch * STEPS.length, 16]}
        at={[TRACK.left + (TRACK.pitch * STEPS.length) / 2, 3]}
      />
      <node at={[0, 3]}>
        {STEPS.map((name, index) => (
          <Step name={name} x={TRACK.left + (index + 1) * TRACK.pitch} />
        ))}
      </node>
      <Icon picture="theme/disc-gold" side={80} at={[-302, 14]} />
      <Outlined name="ownPoints" fontSize={32} outline={tones.gold.ink} size={[62, 40]} at={[-302, 16]} />
      <Outlined text="我的积分" fontSize={20} at={[-302, -40]} />
    </sprite>
    <DayBoxes dotPrefix="xinshoufuli_day_" onChoose={call(XinShouFuLiScript, 'clickCheckBoxEvent')} at={[0, 76]} />
    <list
      name="tasks"
      size={[736, 252]}
      at={[0, -82]}
      gap={2}
      row={task}
      render={call(XinShouFuLiScript, 'renderEvent')}
    />
    <layout gap={6} align="center" at={[0, -224]}>
      <Text text="剩余时间:" fontSize={20} />
      <Text name="timeLeft" fontSize={20} color={colors.good} />
    </layout>
  </node>
);

/*
 * Lays out the task half of a season's pass: tabs for daily and weekly tasks, a line about the VIP
 * bonus, and a list with a hidden notice in the same place. It mounts no `SeasonPassTasks` itself.
 * Whoever uses it puts that component beside it with `PASS_TASK_NODES`, whose values are the node
 * names used in the section. The component then fills each `TaskRow` through `listCall` and
 * receives the taps. A node renamed here needs the same change in the bindings.
 */
import { colors, LEFT, Outlined, RedDot, RIGHT, Row, Text } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SeasonPassTasks } from '@game/client/handle/Season/season_1/SeasonPassTasks';
import { SeasonTaskRow } from '@game/client/handle/Season/season_1/SeasonTaskRow';
import { call, type NodeProps, type Pair } from '@game/engine';
import { CLAIM_FACES, ExpBadge, FaceButton, TASK_ROW_NODES } from './taskFaces';

const ROW_HEIGHT = 96;
/**
 * The height kept for the tabs and the bonus line. The list is shortened by it and moved down by
 * half of it, so its bottom stays on the section's edge: at height 400 it is 308 high at y -46,
 * from 108 down to -200.
 */
const HEAD_HEIGHT = 92;

/** The bindings of any `SeasonPassTasks` to a `PassTaskList`. */
export const PASS_TASK_NODES = {
  options: 'options',
  taskList: 'tasks',
  rpNode: 'dots',
  vipNode: 'bonus',
  vipExp: 'percent',
  noTasks: 'noTasks',
};

/**
 * The name and "task_times" share the top line, and their boxes stay 2 apart at any width. In a
 * row of 332 the name runs from -96 to 12 and the times from 14 to 154. A row has to be wider than
 * 224, or the name has no room.
 */
const TaskRow = ({ width }: { width: number }) => {
  const [left, right] = [-width / 2, width / 2];
  return (
    <Row name="task" size={[width, ROW_HEIGHT]}>
      <SeasonTaskRow {...TASK_ROW_NODES} task_times="task_times" />
      <ExpBadge at={[left + 36, 0]} />
      <Text name="task_name" fontSize={21} anchor={LEFT} size={[width - 224, 26]} at={[left + 70, 30]} />
      <Text
        name="task_desc"
        fontSize={20}
        color={colors.faded}
        anchor={LEFT}
        size={[width - 82, 26]}
        at={[left + 70, 5]}
      />
      <Text
        name="task_progress"
        fontSize={20}
        color={colors.good}
        anchor={LEFT}
        size={[92, 24]}
        at={[left + 70, -22]}
      />
      <Text
        name="task_times"
        fontSize={20}
        color={colors.faded}
        anchor={RIGHT}
        size={[140, 24]}
        at={[right - 12, 31]}
      />
      <FaceButton
        name="state"
        faces={[...CLAIM_FACES, ['goto', '前往', 'gold']]}
        at={[right - 60, -25]}
        onClick={call(SeasonPassTasks, 'clickTaskCb')}
      />
    </Row>
  );
};

/** The types' buttons, the VIP bonus and the list below them, for any `SeasonPassTasks`. */
export function PassTaskList({ size: [width, height] = [340, 400], ...props }: NodeProps & { size?: Pair }) {
  // The tabs, dots and bonus line hang from this edge, so a taller section lengthens only the
  // list.
  const top = height / 2;
  return (
    <node name="taskSection" {...props}>
      <TabList
        name="options"
        kind="top"
        texts={['每日任务', '每周任务']}
        tabSize={[width / 2 - 5, 46]}
        at={[-width / 4 - 2.5, top - 24]}
      />
      <node name="dots" at={[-12, top - 10]}>
        <RedDot name="rp_day" active={false} />
        <RedDot name="rp_week" at={[width / 2, 0]} active={false} />
      </node>
      <node name="bonusLine" at={[0, top - 68]}>
        <node name="bonus">
          <Text name="vip" text="赛季尊享经验加成中" fontSize={20} color={colors.good} at={[-24, 0]} active={false} />
          <button name="notvip" size={[width, 34]} onClick={call(SeasonPassTasks, 'clickBeToVipCb')}>
            <Text text="买赛季尊享礼包，经验加成" fontSize={20} color={colors.bad} at={[-24, 0]} />
          </button>
        </node>
        <Outlined name="percent" fontSize={22} color={colors.gold} at={[width / 2 - 44, 0]} />
      </node>
      <list
        name="tasks"
        size={[width, height - HEAD_HEIGHT]}
        at={[0, -HEAD_HEIGHT / 2]}
        gap={5}
        row={<TaskRow width={width - 4} />}
        render={call(SeasonPassTasks, 'listCall')}
      />
      <Text
        name="noTasks"
        text="战令已满级，无需再做任务"
        fontSize={22}
        color={colors.faded}
        at={[0, -HEAD_HEIGHT / 2]}
        active={false}
      />
    </node>
  );
}

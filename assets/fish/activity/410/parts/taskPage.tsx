/*
 * Builds the task page from two lists of the same make, one for the daily and one for the weekly
 * tasks. Each list takes its rows from NewTaskRow and is filled by its own method of
 * Activity410Task.
 */
import { Outlined } from '@game/assets/theme';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity410Task } from '@game/client/handle/layerScript/Activity/410/Activity410Task';
import { call, type HandlerCall } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Width of a task row; the list around it is six units wider.
 */
const WIDTH = 690;

/**
 * The band on the left carries two characters, one above the other: the fixed 每 and the one passed
 * in `of`, which together read 每日 or 每周.
 */
const Tasks = ({ name, of, y, render }: { name: string; of: string; y: number; render: HandlerCall }) => (
  <node at={[0, y]}>
    <sprite spriteFrame={`${look}/look/band`} size={[44, 194]} at={[-348, 0]} />
    <Outlined text="每" fontSize={26} at={[-348, 18]} />
    <Outlined text={of} fontSize={26} at={[-348, -16]} />
    <list
      name={name}
      size={[WIDTH + 6, 196]}
      at={[24, 0]}
      gap={4}
      row={<NewTaskRow width={WIDTH} awards={2} waiting="未完成" />}
      render={render}
    />
  </node>
);

export const taskPage = (
  <node name="task">
    <Activity410Task />
    <PageHead look={look} text="完成任务，获得球探卡、金球和球员卡" />
    <Tasks name="dayList" of="日" y={66} render={call(Activity410Task, 'listCallDay')} />
    <Tasks name="weekList" of="周" y={-136} render={call(Activity410Task, 'listCallWeek')} />
  </node>
);

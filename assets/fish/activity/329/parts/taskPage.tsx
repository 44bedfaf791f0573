/*
 * Shows the task list with a column of three progress boxes beside it. Activity329Task gets the
 * list, the progress labels and claimed ticks in box order, and the bubble that AwardPopOver
 * supplies.
 */
import { Icon, Text } from '@game/assets/theme';
import { AwardPopOver } from '@game/assets/widgets/parts/awards';
import { Activity329Task } from '@game/client/handle/layerScript/Activity/329/Activity329Task';
import { call } from '@game/engine';
import { PAGE_SIZE } from '../../kit/parts/frames';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

const BOXES = [0, 1, 2];
const BOX_X = 308;
const PITCH = 152;

/**
 * The list ends at x 240 and the band behind the boxes starts at 244. The boxes stand at y 152, 0
 * and -152, and being 140 tall they leave 12 between them. onBoxClick receives the box number as a
 * string, from '0' to '2'.
 */
export const taskPage = (
  <button name="task" size={PAGE_SIZE} dips={false} onClick={call(Activity329Task, 'onClickBg')}>
    <Activity329Task
      p_list="list"
      p_progressLbAry={BOXES.map(box => `box${box}/progress`)}
      p_ygmNode={BOXES.map(box => `box${box}/claimed`)}
      p_boxTipsNode="bubbles/awardPanel"
    />
    <TaskList classic width={606} size={[612, 468]} at={[-66, 0]} />
    <sprite spriteFrame={`${look}/look/band`} size={[128, 468]} at={[BOX_X, 0]} opacity={90} />
    {BOXES.map(box => (
      <button
        name={`box${box}`}
        size={[120, 140]}
        at={[BOX_X, PITCH * (1 - box)]}
        onClick={call(Activity329Task, 'onBoxClick', `${box}`)}
      >
        <Icon picture={`fish/activity/401/giftIcon/${['cjbx', 'zjbx', 'zzbx'][box]}`} side={92} at={[0, 16]} />
        <Icon name="claimed" picture="theme/tick" side={56} at={[22, 0]} active={false} />
        <Text name="progress" fontSize={24} at={[0, -46]} />
      </button>
    ))}
    <node name="bubbles" at={[136, -68]}>
      <AwardPopOver />
    </node>
  </button>
);

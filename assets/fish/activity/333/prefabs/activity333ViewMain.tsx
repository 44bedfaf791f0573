/*
 * Lays out the board of event 333: a list of fish to catch, a time label and a help button.
 * Activity333 finds the list and the label by name, and its listCall renders the rows.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity333 } from '@game/client/handle/layerScript/Activity/333/Activity333';
import { Activity333ListItem } from '@game/client/handle/layerScript/Activity/333/Activity333ListItem';
import { call, type Pair } from '@game/engine';
import { Board, BOARD_AREA, BoardHelp } from '../../centre/parts/pages';

const ROW: Pair = [694, 98];
const PICTURE_SIDE = 92;
/**
 * What remains beside the picture and a gap of 6: 694 - 92 - 6 = 596. The row aligns the picture
 * left and the task right.
 */
const TASK_WIDTH = ROW[0] - PICTURE_SIDE - 6;

const row = (
  <node name="hunt" size={ROW}>
    <Activity333ListItem p_fishIcon="fish" />
    <sprite spriteFrame="theme/cell-dark" size={[PICTURE_SIDE, PICTURE_SIDE]} at={[(PICTURE_SIDE - ROW[0]) / 2, 0]}>
      <Icon name="fish" side={80} />
    </sprite>
    <TaskRow name="task" width={TASK_WIDTH} awards={3} at={[(ROW[0] - TASK_WIDTH) / 2, 0]} />
  </node>
);

export default (
  <Board type={333} tips="捕获指定的鱼，领取达人奖励" isUndated>
    <Activity333 p_list="list" p_timeLb="time" />
    <list name="list" {...BOARD_AREA} gap={6} row={row} render={call(Activity333, 'listCall')} />
    <Outlined name="time" at={[0, -221]} />
    <BoardHelp onClick={call(Activity333, 'onClickRule')} />
  </Board>
);

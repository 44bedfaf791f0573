/*
 * Builds the score task window: a head with the player's score above a list of tasks. The list
 * repeats one row template, and its render callback leads to the task component, which also
 * receives the list and score nodes by name.
 */
import { Icon, LEFT, Outlined, RIGHT, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { Activity335Task } from '@game/client/handle/layerScript/Activity/335/Activity335Task';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { call } from '@game/engine';
import { BELOW_HEAD, EventPanel, PageHead } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Slightly narrower than the list area, leaving 3 units on each side of a centred row.
 */
const WIDTH = BELOW_HEAD.size[0] - 6;

/**
 * Positions count from the row's centre, so 52 - WIDTH / 2 means 52 in from the left edge. The
 * icon thus covers 17 to 87 and the text starts at 100, while the rewards end 156 before the right
 * edge to leave room for the button centred at 80.
 */
const row = (
  <Row name="feat" size={[WIDTH, 94]}>
    <Icon name="box" side={70} at={[52 - WIDTH / 2, 0]} />
    <Text name="desc" fontSize={24} anchor={LEFT} at={[100 - WIDTH / 2, 0]} />
    <AwardRow name="ly" count={2} anchor={RIGHT} at={[WIDTH / 2 - 156, 0]} />
    <TaskButton name="btn" at={[WIDTH / 2 - 80, 0]} />
  </Row>
);

/**
 * The score's caption ends at 244 and its number starts at 252, so a longer number grows to the
 * right without touching the caption.
 */
export default (
  <node name="NeZhaTask">
    <Activity335Task p_list="list" p_myScore="myScore" />
    <EventPanel look={look} title="积分任务" onClose={call(Activity335Task, 'onClose')}>
      <PageHead look={look} text={`哪吒现身${ROOMS_IN_WORDS}`}>
        <Outlined text="我的积分" fontSize={20} anchor={RIGHT} at={[244, 2]} />
        <Outlined name="myScore" fontSize={24} color="#ffe680" anchor={LEFT} at={[252, 2]} />
      </PageHead>
      <list name="list" {...BELOW_HEAD} gap={6} row={row} render={call(Activity335Task, 'listCall')} />
    </EventPanel>
  </node>
);

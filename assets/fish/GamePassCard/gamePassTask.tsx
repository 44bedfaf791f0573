/*
 * Shows the tasks of the pass as a list in an event panel. The script gets the list by its name,
 * and the list calls back into the script's `listCall` to render its rows.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon, LEFT, panelSizes, Row, Text } from '@game/assets/theme';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { GamePassTask } from '@game/client/handle/layerScript/gamePass/GamePassTask';
import { call } from '@game/engine';

/**
 * The row template; its child names are what `listCall` has to go by. At 690 wide it just fits the
 * list's 696.
 */
const task = (
  <Row name="passTask" size={[690, 80]}>
    <Text name="content" fontSize={24} anchor={LEFT} at={[-322, 2]} />
    <Text name="progress" at={[10, 2]} />
    <Icon picture="fish/bag/icon/-4" side={44} at={[120, 2]} />
    <Text name="count" fontSize={26} anchor={LEFT} at={[146, 2]} />
    <TaskButton name="state" at={[266, 0]} onClick={call(GamePassTask, 'clickTaskCb')} />
  </Row>
);

export default (
  <node name="gamePassTask">
    <GamePassTask taskList="list" />
    <EventPanel
      look="fish/activity/407"
      title="活跃任务"
      size={panelSizes.medium}
      onClose={call(GamePassTask, 'clickCloseCb')}
    >
      <list name="list" size={[696, 404]} gap={4} row={task} render={call(GamePassTask, 'listCall')} />
    </EventPanel>
  </node>
);

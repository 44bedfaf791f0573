/*
 * Shows the pass's task list in an event panel; SeasonTask is given the list's node names from the
 * module that draws the list, and it also handles closing.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { SeasonTask } from '@game/client/handle/Season/season_1/SeasonTask';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { call } from '@game/engine';
import { look } from '../public/parts/look';
import { PASS_TASK_NODES, PassTaskList } from '../public/parts/PassTaskList';

export default (
  <node name="season_New_Task">
    <SeasonDress />
    <SeasonTask {...PASS_TASK_NODES} />
    <EventPanel look={look} title="战令任务" size={[600, 540]} onClose={call(SeasonTask, 'clickCloseCb')}>
      <PassTaskList size={[530, 430]} />
    </EventPanel>
  </node>
);

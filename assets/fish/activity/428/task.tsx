/*
 * Shows the daily tasks that raise the pass level. Activity428Task gets the nodes for its list and
 * its time label by name, and the time label sits in the page head, anchored at its right end.
 */
import { Outlined, RIGHT } from '@game/assets/theme';
import { Activity428Task } from '@game/client/handle/layerScript/Activity/428/Activity428Task';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { TaskList } from '../kit/parts/tasks';
import { look } from './parts/look';

export default (
  <node name="428Task">
    <Activity428Task p_list="list" p_timeLb="time" />
    <EventPanel look={look} title="每日任务" onClose={call(Activity428Task, 'onClose')}>
      <PageHead look={look} text="完成任务，提升通行证等级">
        <Outlined name="time" fontSize={20} anchor={RIGHT} at={[352, 2]} />
      </PageHead>
      <TaskList classic />
    </EventPanel>
  </node>
);

/*
 * Builds the task page from a controller, a heading and the shared TaskList, adding no layout of
 * its own.
 */
import { Activity412TaskView } from '@game/client/handle/layerScript/Activity/412/Activity412TaskView';
import { PageHead } from '../../kit/parts/frames';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

export const taskPage = (
  <node name="task">
    <Activity412TaskView p_list="list" />
    <PageHead look={look} text="完成任务收集食材与烟花，每日0点重置" />
    <TaskList />
  </node>
);

/*
 * Lays out the daily farmer tasks as a headed panel over a classic-style task list. The controller
 * is given the list by node name and closes the panel on request.
 */
import { Activity409AxzgnView } from '@game/client/handle/layerScript/Activity/409/Activity409AxzgnView';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { TaskList } from '../kit/parts/tasks';
import { look } from './parts/look';

export default (
  <node name="409AxzgnView">
    <Activity409AxzgnView p_list="list" />
    <EventPanel look={look} title="爱心助果农" onClose={call(Activity409AxzgnView, 'onClose')}>
      <PageHead look={look} text="#果农任务每日0点重置，请及时领取奖励" />
      <TaskList classic />
    </EventPanel>
  </node>
);

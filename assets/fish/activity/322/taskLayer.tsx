/*
 * Builds the daily task window from the shared event panel, page head and task list.
 * RabbitTaskLayer finds the list by name and the carrot count through the path carrots/value, so
 * renaming the pill means changing that path too.
 */
import { Pill } from '@game/assets/theme';
import { RabbitTaskLayer } from '@game/client/handle/layerScript/Activity/322/side/RabbitTaskLayer';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { TaskList } from '../kit/parts/tasks';
import { look, pictureOf } from './parts/look';

export default (
  <node name="taskLayer">
    <RabbitTaskLayer p_list="list" p_countLb="carrots/value" />
    <EventPanel look={look} title="每日任务" onClose={call(RabbitTaskLayer, 'onClickClose')}>
      <PageHead look={look} text="完成任务，领取金笋和神罩">
        <Pill name="carrots" icon={pictureOf('carrot')} width={150} at={[286, 2]} />
      </PageHead>
      <TaskList classic />
    </EventPanel>
  </node>
);

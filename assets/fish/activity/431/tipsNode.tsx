import { Text, TextButton } from '@game/assets/theme';
import { Activity431Tips } from '@game/client/handle/layerScript/Activity/431/Activity431Tips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="tipsNode">
    <Activity431Tips p_lb="text" p_cancelBtn="cancel" />
    <EventPanel look={look} title="提示" size={[560, 340]} onClose={call(Activity431Tips, 'onClose')}>
      <Text name="text" fontSize={26} wrap size={[460, 110]} at={[0, 44]} />
      <layout gap={30} at={[0, -76]}>
        <TextButton name="cancel" text="取消" tone="blue" onClick={call(Activity431Tips, 'onCancel')} />
        <TextButton name="ok" text="确定" onClick={call(Activity431Tips, 'onOk')} />
      </layout>
    </EventPanel>
  </node>
);

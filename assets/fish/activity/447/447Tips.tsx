import { Paragraph, TextButton } from '@game/assets/theme';
import { Activity447Tips } from '@game/client/handle/layerScript/Activity/447/Activity447Tips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="447Tips">
    <Activity447Tips p_lb="text" p_cancelBtn="cancel" />
    <EventPanel look={look} title="温馨提示" size={[560, 340]} onClose={call(Activity447Tips, 'onClose')}>
      <Paragraph name="text" fontSize={28} align="center" size={[460, 110]} at={[0, 44]} />
      <layout gap={30} at={[0, -74]}>
        <TextButton name="cancel" tone="blue" text="取消" onClick={call(Activity447Tips, 'onCancel')} />
        <TextButton name="ok" text="确定" onClick={call(Activity447Tips, 'onOk')} />
      </layout>
    </EventPanel>
  </node>
);

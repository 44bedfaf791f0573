import { Text, TextButton } from '@game/assets/theme';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { Activity442ExchangeSelect as Select } from '@game/client/handle/layerScript/Activity/442/Activity442ExchangeSelect';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="exchangeSelect">
    <Select p_lb="chosen" p_slide="countSlider" />
    <EventPanel look={look} title="选择数量" size={[600, 380]} onClose={call(Select, 'onClose')}>
      <Text name="chosen" fontSize={28} at={[0, 92]} />
      <CountSlider at={[0, 4]} />
      <layout gap={30} at={[0, -88]}>
        <TextButton name="cancel" tone="blue" text="取消" onClick={call(Select, 'onCancel')} />
        <TextButton name="ok" text="确定" onClick={call(Select, 'onOk')} />
      </layout>
    </EventPanel>
  </node>
);

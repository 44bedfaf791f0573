/*
 * Builds the panel in which the player picks how many to exchange, with a slider, a text for the
 * total and two buttons. The Select component finds the slider, its label and the total by node
 * path and receives the clicks. No name is passed to CountSlider here, so both slider paths rest
 * on the names it gives itself.
 */
import { Text, TextButton } from '@game/assets/theme';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { Activity442ExchangeSelect as Select } from '@game/client/handle/layerScript/Activity/442/Activity442ExchangeSelect';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="exchangeSelect">
    {/* The slider's own label tells the number, in words. */}
    <Select p_lb="countSlider/value" p_slide="countSlider" total="total" />
    <EventPanel look={look} title="选择数量" size={[600, 380]} onClose={call(Select, 'onClose')}>
      <CountSlider at={[0, 40]} />
      <Text name="total" at={[0, -16]} />
      <layout gap={30} at={[0, -88]}>
        <TextButton name="cancel" tone="blue" text="取消" onClick={call(Select, 'onCancel')} />
        <TextButton name="ok" text="确定" onClick={call(Select, 'onOk')} />
      </layout>
    </EventPanel>
  </node>
);

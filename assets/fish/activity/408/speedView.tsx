/*
 * Lays out the hourglass pack shop: heading, pack slots and a hidden shortage note. The controller
 * is pointed at the slots' layout by name and closes the panel.
 */
import { Activity_408_speed } from '@game/client/handle/layerScript/Activity/408/Activity_408_speed';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { look } from './parts/look';
import { ShortageNote } from './parts/ShortageNote';

/**
 * The note follows the panel as a sibling, so it is drawn over the packs once it is activated.
 */
export default (
  <node name="speedView">
    <Activity_408_speed itemLayout="gifts" />
    <EventPanel look={look} title="沙漏礼包" onClose={call(Activity_408_speed, 'onClose')}>
      <PageHead look={look} text="时光沙漏可使航行缩短1小时" />
      <PackSlots look={look} limitCaption="今日剩余" />
    </EventPanel>
    <ShortageNote text="时光沙漏不足，购买礼包可获得沙漏" />
  </node>
);
